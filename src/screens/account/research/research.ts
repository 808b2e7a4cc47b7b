import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { asyncStorageKeys as keys } from '@/session/storage';
import { fieldsOf, textsIn, usableIn, type Fields } from '@/utils/fields';

const toolOf = (tool: Fields) => textsIn(tool, ['title', 'url', 'imageUrl', 'serialValue']);

/** A tool without an address would open an empty page. */
const toolsOf = (list: unknown) => usableIn(list, toolOf, ({ url }) => url !== '');

export type ResearchLinkRecord = ReturnType<typeof toolOf>;

export interface ResearchLists {
  calculators?: ResearchLinkRecord[];
  mfResearch?: ResearchLinkRecord[];
}

/** The platform's web tools. They are everybody's, so the phone keeps them when the investor signs out. */
export const researchLists: InvestorRecord<ResearchLists> = {
  question: {
    url: API_URLS.calculators.calculators,
    method: 'GET',
    read({ calculatorsList, mfResearchList }) {
      const [calculators, mfResearch] = [toolsOf(calculatorsList), toolsOf(mfResearchList)];
      return calculators || mfResearch ? { calculators, mfResearch } : undefined;
    },
  },
  key: [keys.calculators, keys.mfResearch],
  restore(stored) {
    const lists = fieldsOf(stored);
    const [calculators, mfResearch] = [toolsOf(lists.calculators), toolsOf(lists.mfResearch)];
    return calculators && mfResearch ? { calculators, mfResearch } : undefined;
  },
};

/** A short title has a word on each line. */
export function captionOf(title: string) {
  const words = title.split(' ');
  return words.length > 2 ? title : words.join('\n');
}
