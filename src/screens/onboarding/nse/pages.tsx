import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import type { FormPageRules } from '@/components/form/page';
import { Text } from '@/components/Text';
import { useAnswer, type Asked } from '@/session/answers';
import { useDraftPage, type WizardDraft } from '@/session/draft';
import { space } from '@/theme/layout';

import { clientForm } from './clientForm';
import { citiesOf, type City, type Masters } from './masters';
import { bankForm, fatcaForm } from './moneyForms';
import { nomineeForm } from './nomineeForm';
import type { Papers } from './papers';
import { addressLine } from './record';

export interface PageProps {
  draft: WizardDraft<Papers>;
  masters: Asked<Masters>;
  onNext: () => void;
}

function useCities(state: string) {
  const asked = useAnswer<City[]>(citiesOf(state));
  const { answer: options, isAsking, isMissing } = asked;
  const cities = useMemo(
    () => ({ options, isOnItsWay: isAsking && !options, isMissing }),
    [options, isAsking, isMissing],
  );
  return [cities, asked] as const;
}

export function ClientPage({ draft, masters, onNext }: PageProps) {
  const [form, change] = useDraftPage(draft, 'client');
  const [cities, askedCities] = useCities(form.state);
  const [nriCities, askedNriCities] = useCities(form.nri_state);
  const page = useMemo(() => clientForm(masters.answer, cities, nriCities), [masters.answer, cities, nriCities]);
  return (
    <FormPage
      lead="The exchange opens an investment account in your name. Please answer as it stands on your PAN card."
      lists={[masters, askedCities, askedNriCities]}
      {...{ page, form, change, onNext }}
    />
  );
}

export function NomineePage({ draft, masters, onNext }: PageProps) {
  const [form, change] = useDraftPage(draft, 'nominee');
  const [cities, askedCities] = useCities(form.nominee1_state);
  const page = useMemo(() => nomineeForm(masters.answer, cities), [masters.answer, cities]);
  const views = useMemo(
    () => ({
      SameAddress: ({ change }: OwnViewProps<Papers['nominee']>) => (
        <View style={styles.band}>
          <Text look="body" style={styles.words}>
            Set address same as applicant
          </Text>
          <CustomButton
            look="quiet"
            text="Update"
            onPress={() => change({ nominee1_addr1: addressLine(draft.papers.getState()) })}
          />
        </View>
      ),
    }),
    [draft],
  );
  return (
    <FormPage
      lead="A nominee receives your investments if something happens to you."
      lists={[masters, askedCities]}
      {...{ page, form, change, views, onNext }}
    />
  );
}

/** A page whose choices all come from the exchange's own tables. */
const listedPage = <Name extends 'bank' | 'fatca'>(
  name: Name,
  formOf: (lists?: Masters) => FormPageRules<Papers[Name]>,
  lead: string,
) =>
  function ListedPage({ draft, masters, onNext }: PageProps) {
    const [form, change] = useDraftPage(draft, name);
    const page = useMemo(() => formOf(masters.answer), [masters.answer]);
    return <FormPage lists={[masters]} {...{ lead, page, form, change, onNext }} />;
  };

export const BankPage = listedPage(
  'bank',
  bankForm,
  'Your investments are paid from this account, and what you withdraw arrives there.',
);

export const FatcaPage = listedPage('fatca', fatcaForm, 'The law asks every investor where their money comes from.');

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: space.m, marginVertical: space.m },
  words: { flex: 1 },
});
