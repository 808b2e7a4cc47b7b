import { useState } from 'react';

import close from '@/assets/images/common/close.svg';
import { Unloaded } from '@/components/Answers';
import { FormChoice } from '@/components/Choice';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { growthDividendOptions } from '@/config/tables/mfu';
import { useAnswer } from '@/session/answers';

import { schemeCategories, schemesOf, type SchemeCategory } from './lists';
import { withoutChoice } from './MfuMemberPicker';

const options = ['Growth', 'Dividend Payout', 'Dividend Reinvestment'] as const;

/** A fund house's schemes of one category and dividend option, and those of them whose names have the typed text. */
export function useSchemeSearch(fundCode: string | undefined) {
  const categories = useAnswer(schemeCategories(), { kept: 'once' });
  const [picked, setCategory] = useState<SchemeCategory>();
  const category = picked ?? categories.answer?.[0];
  const [option, setOption] = useState<(typeof options)[number]>(options[0]);
  const [text, setText] = useState('');
  const code = growthDividendOptions[option];
  const schemes = useAnswer(fundCode && category ? schemesOf(fundCode, category, code) : undefined, {
    kept: 'session',
  });
  const sought = text.toLowerCase();
  const listed = category ? schemes.answer : withoutChoice(categories);
  const found = sought ? listed?.filter(({ schemeName }) => schemeName.toLowerCase().includes(sought)) : listed;
  return { categories, category, setCategory, option, setOption, code, text, setText, schemes, found };
}

export type SchemeSearch = ReturnType<typeof useSchemeSearch>;

export const SchemeFilters = ({ search }: { search: SchemeSearch }) => (
  <>
    {search.categories.isMissing ? (
      <Unloaded what="The categories" asked={search.categories} />
    ) : (
      <FormChoice
        title="Select Scheme Category"
        placeholderText="Select Scheme Category"
        options={search.categories.answer}
        textOf={({ name }) => name}
        chosen={search.category}
        onChoose={search.setCategory}
      />
    )}
    {search.category && (
      <>
        <ChoiceButtons
          title="Select Growth / Dividend"
          options={options}
          textOf={String}
          chosen={search.option}
          onChoose={search.setOption}
        />
        <CustomTextInput
          header="Search Scheme"
          placeHolder="Search Scheme"
          value={search.text}
          onChangeText={search.setText}
          showRightView={search.text !== ''}
          rightImage={close}
          rightLabel="Clear"
          rightAction={() => search.setText('')}
        />
      </>
    )}
  </>
);
