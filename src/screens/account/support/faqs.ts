import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { ListPage } from '@/session/usePages';
import { fieldsOf, messageOf, numberOf, textsWithin } from '@/utils/fields';

export interface FaqEntry {
  question: string;
  answer: string;
}

const size = 20;

export const faqPage = (module: string, search: string, page: number): Question<ListPage<FaqEntry>> => ({
  url: API_URLS.common.faqs,
  json: { platform: 'mobile', user_type: 'client', module, search, size, page },
  read: ifSet(({ data }) => {
    const { faqs, totalRecords } = fieldsOf(data);
    const items = textsWithin(faqs, ['question', 'answer']);
    return items && { items, total: numberOf(totalRecords) ?? 0 };
  }),
  reason: (reply) => messageOf(reply) || "Problem in fetching FAQ's.",
});
