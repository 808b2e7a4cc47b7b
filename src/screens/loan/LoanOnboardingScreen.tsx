import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { sendQuestion } from '@/api/questions';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FormScroll } from '@/components/FormScroll';
import { showAlert, showFailure } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { isLoanClient } from '@/shared/partners/loan';
import { arrivedAsBefore, proofIn, sendOnce } from '@/shared/sendOnce';
import { pageMargin, space } from '@/theme/layout';
import { dayOf, getNSEFormattedDate } from '@/utils/dates';
import { get18YearsBackDateForBirthDate } from '@/utils/timing';

import { useLoanPage } from './loanPage';
import { NumberCheck } from './NumberCheck';
import { formOfLogin, loanChecks, papersOf, registerForLoans, type LoanForm, type SentPassword } from './onboarding';

/** After a lost reply: whether the lender knows the investor by now. */
async function hasArrived() {
  const told = await sendQuestion(isLoanClient());
  return told.end === 'accepted' ? told.answer : undefined;
}

/** The way to a loan against funds: a checked number, three facts, and then the lender's own identity check. */
export function LoanOnboardingScreen() {
  const login = getLoginData();
  const [form, setForm] = useState(() => formOfLogin(login));
  const [checked, setChecked] = useState<SentPassword>();
  const [registered, setRegistered] = useState<{ as: string; link: string }>();
  const [openPage, isOpening] = useLoanPage();
  const change = (changes: Partial<LoanForm>) => setForm((now) => ({ ...now, ...changes }));

  const openIdentityCheck = (link: string) =>
    openPage({
      title: 'Investor Onboarding Process',
      link,
      ifMissing: 'KYC Verification link not found',
      replaces: true,
    });

  const [register, isRegistering] = useAction(['register for loans'], async (_, isInFront) => {
    const told = await sendOnce(registerForLoans(form, checked!), {
      subject: 'register for loans',
      what: 'Your registration',
      papers: papersOf(form, checked!),
      evidence: proofIn(hasArrived),
    });
    if (told.end === 'refused' || told.end === 'lost') return showFailure(told);
    if (told.end !== 'accepted' && told.end !== 'arrived') return;
    if (told.end === 'accepted' && told.answer && isInFront()) {
      setRegistered({ as: JSON.stringify([form, checked]), link: told.answer });
      return openIdentityCheck(told.answer);
    }
    if (told.end === 'arrived' && told.isOther) showAlert({ title: 'Your registration', message: arrivedAsBefore });
    // The loan's own page leads to the identity check as well, also from a form that was opened anew meanwhile.
    if (AppNavigator.shows('VoltOnboarding')) return AppNavigator.replace('VoltDashboard');
    showAlert({ title: 'Message', message: 'Your registration for loans has reached the lender.' });
  });

  const { told, pass } = useChecks(loanChecks(form));
  const proceed = () => {
    if (!pass()) return;
    // Whoever is registered already, as this very person, only needs the page.
    if (registered?.as === JSON.stringify([form, checked])) openIdentityCheck(registered.link);
    else register();
  };

  return (
    <Page title="Investor Onboarding" isBusy={isRegistering || isOpening}>
      <FormScroll contentContainerStyle={styles.form}>
        <Text look="body" tone="quiet" isCentered>
          {'Please verify details to onboard on\nLoan Against Mutual Fund'}
        </Text>
        <FaultArea value={told}>
          <NumberCheck startNumber={login.user_mobile ?? ''} checked={checked} setChecked={setChecked}>
            <CustomTextInput
              name="personName"
              header="Full Name"
              placeHolder="Full Name"
              autoComplete="name"
              value={form.fullName}
              onChangeText={(fullName) => change({ fullName })}
            />
            <CustomTextInput
              name="pan"
              header="PAN Number"
              placeHolder="PAN Number"
              capitalize
              maxLength={10}
              value={form.pan}
              onChangeText={(pan) => change({ pan })}
              onBlur={() => setForm((now) => ({ ...now, pan: now.pan.toUpperCase() }))}
            />
            <DateField
              name="birthDate"
              header="Date of Birth"
              placeHolder="DD/MM/YYYY"
              day={dayOf(form.dob)}
              value={form.dob}
              maximumDate={get18YearsBackDateForBirthDate()}
              onDateChange={(day) => change({ dob: getNSEFormattedDate(day) })}
            />
          </NumberCheck>
        </FaultArea>
        {checked && <CustomButton text="Proceed" onPress={proceed} />}
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.l, padding: pageMargin },
});
