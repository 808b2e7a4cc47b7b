import Clear from 'lucide-react-native/icons/x';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList, Unloaded } from '@/components/Answers';
import { CustomTextInput } from '@/components/CustomTextInput';
import { ActivityLoader } from '@/components/loaders';
import { Page } from '@/components/Page';
import { useParams } from '@/session/navigator';
import { usePages, type AskedPages } from '@/session/usePages';

import { FAQRow } from './FAQRow';
import { faqPage, type FaqEntry } from './faqs';

declare module '@/session/routes' {
  interface RouteParams {
    /** The product that the questions are about; without one, all. */
    CommonFAQ: { module?: string } | undefined;
  }
}

/** While one text is being looked for, others may be typed: the last of them is next. */
function useSearch(module: string) {
  const [search, setSearch] = useState('');
  const [asked, setAsked] = useState(search);
  const faqs = usePages((page) => faqPage(module, asked, page));
  if (search !== asked && !faqs.isAsking) setAsked(search);
  return { search, setSearch, faqs, isSearching: search !== asked || faqs.isOutdated };
}

/** Who stays at the end of a list for a while wants more of it. */
function useEnd(onStay: () => void) {
  const [isAtEnd, setIsAtEnd] = useState(false);
  const stay = useEffectEvent(() => {
    setIsAtEnd(false);
    onStay();
  });
  useEffect(() => {
    if (!isAtEnd) return undefined;
    const timer = setTimeout(() => stay(), 2000);
    return () => clearTimeout(timer);
  }, [isAtEnd]);
  return () => setIsAtEnd(true);
}

const More = ({ faqs }: { faqs: AskedPages<FaqEntry> }) =>
  faqs.isMoreMissing ? (
    <Unloaded what="More questions" asked={{ askAgain: faqs.askForMore }} />
  ) : (
    <View style={styles.more}>
      <ActivityLoader />
    </View>
  );

export function CommonFAQScreen() {
  const { module = '' } = useParams('CommonFAQ');
  const { search, setSearch, faqs, isSearching } = useSearch(module);
  const reachEnd = useEnd(faqs.askForMore);
  return (
    <Page title="FAQs">
      <AnswerList
        asked={faqs}
        items={faqs.answer}
        renderItem={({ item }) => <FAQRow {...item} />}
        none={search ? 'No question matches your search.' : 'There are no questions yet.'}
        what="The questions"
        ListHeaderComponent={
          <CustomTextInput
            showHeader={false}
            placeHolder="Search"
            returnKeyType="search"
            value={search}
            onChangeText={setSearch}
            showLeftView
            leftImage={Search}
            showRightView={search !== '' || isSearching}
            rightImage={Clear}
            rightLabel="Clear the search"
            rightAction={() => setSearch('')}
            isLoading={isSearching}
          />
        }
        onEndReached={reachEnd}
        ListFooterComponent={faqs.hasMore ? <More faqs={faqs} /> : null}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ more: { height: 44 } });
