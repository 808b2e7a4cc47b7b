import { useState } from 'react';
import { View } from 'react-native';

import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { BrandLogo } from '@/components/BrandLogo';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { showToast, submit } from '@/components/messages';
import { isOmbra } from '@/config/build';
import { hasOwnKeys } from '@/platform/ownKeys';
import { useAction } from '@/session/actions';
import { resetNotices } from '@/session/appState';
import { logoutActions } from '@/session/sessionActions';
import { AppNavigator } from '@/session/navigator';
import { fieldsOf, messageOf, textOf } from '@/utils/fields';
import { dayOf, getFormattedDateForKYC } from '@/utils/dates';
import { get18YearsBackDateForBirthDate } from '@/utils/timing';
import { codeIn } from '@/utils/typed';
import { validatePANCardNumber } from '@/utils/validators';

import { AgreeTermsOfUsage } from './AgreeTermsOfUsage';
import { AuthPage } from './AuthPage';
import { formPageStyles as styles } from './formPageStyles';
import { asksConsentToRegister } from './login';
import {
  existingAccount,
  formForPan,
  panFields,
  registerChecks,
  registerFields,
  withNameOf,
  type RegisterForm,
} from './register';

export function RegisterScreen() {
  const [form, setForm] = useState(formForPan);
  const [showTermsModal, setShowTermsModal] = useState(false);

  const { panNo, dateOfBirth, isLookedUp } = form;
  const { told, pass } = useChecks(registerChecks(form));
  const change = (field: keyof RegisterForm) => (text: string) => setForm((now) => ({ ...now, [field]: text }));

  const [fetchDetailsFromPAN, isFetchingPan] = useAction(['name of PAN', panNo], async () => {
    const name = await submit({
      url: API_URLS.getPANDetails,
      form: panFields(panNo),
      read: ({ status, data }) => (status === 1 ? textOf(fieldsOf(data).name) : ''),
    });
    setForm((now) => withNameOf(now, panNo, name));
  });

  const checkAndFetchDetails = () => {
    if (pass()) fetchDetailsFromPAN();
  };

  const [callRegistrationAPI, isLoading] = useAction(['register'], async (_, isInFront) => {
    setShowTermsModal(false);
    const reply = await submit({
      url: API_URLS.registration,
      form: registerFields(form),
      read: ifSet((reply) => reply),
      words: { lost: 'Network Error' },
    });
    if (!reply || !isInFront()) return;
    if (reply.data) {
      logoutActions();
      resetNotices();
      const { name, emailId, moblieNo } = form;
      await AppNavigator.navigate('VerifyOTP', {
        registerData: { name, emailId, moblieNo, panNo, dateOfBirth },
        sentTo: messageOf(reply),
      });
    } else {
      await AppNavigator.navigate('Login', { account: existingAccount(reply) });
    }
    showToast(messageOf(reply));
  });

  const onSubmitClick = () => {
    if (!pass()) return;
    if (asksConsentToRegister()) setShowTermsModal(true);
    else callRegistrationAPI();
  };

  const latestBirthDate = get18YearsBackDateForBirthDate();
  return (
    <>
      <AuthPage title="Register Now" isLoading={isLoading}>
        {isOmbra && (
          <View style={styles.ombraLogo}>
            <BrandLogo />
          </View>
        )}
        <FaultArea value={told}>
          <CustomTextInput
            name="pan"
            header="PAN Number"
            placeHolder="Enter your PAN No."
            capitalize
            autoFocus={hasOwnKeys}
            returnKeyType="search"
            value={panNo}
            onChangeText={(text) => text !== panNo && setForm(formForPan(text))}
            onSubmitEditing={isLookedUp ? undefined : checkAndFetchDetails}
          />
          {isLookedUp ? (
            <>
              <CustomTextInput
                name="personName"
                header="Name"
                placeHolder="Enter your name"
                autoComplete="name"
                editable={!form.isNameKnown}
                value={form.name}
                onChangeText={change('name')}
              />
              <CustomTextInput
                name="email"
                header="Email ID"
                placeHolder="Enter your Email id"
                keyboardType="email-address"
                autoComplete="email"
                value={form.emailId}
                clean={codeIn}
                onChangeText={change('emailId')}
              />
              <CustomTextInput
                name="mobile"
                header="Mobile Number"
                placeHolder="Enter your Mobile No."
                keyboardType="phone-pad"
                autoComplete="tel"
                value={form.moblieNo}
                onChangeText={change('moblieNo')}
              />
              <DateField
                name="birthDate"
                header="Date of Birth"
                placeHolder="DD/MM/YYYY"
                day={dayOf(dateOfBirth)}
                value={dateOfBirth}
                opensOn={latestBirthDate}
                maximumDate={latestBirthDate}
                onDateChange={(day) => change('dateOfBirth')(getFormattedDateForKYC(day))}
              />
              <CustomButton text="Submit" buttonStyle={styles.button} onPress={onSubmitClick} />
            </>
          ) : (
            <CustomButton
              text={isFetchingPan ? 'Fetching...' : 'Fetch Details'}
              look={validatePANCardNumber(panNo) ? 'quiet' : 'primary'}
              buttonStyle={styles.button}
              onPress={checkAndFetchDetails}
            />
          )}
        </FaultArea>
      </AuthPage>
      <AgreeTermsOfUsage
        visible={showTermsModal}
        agreeAction={callRegistrationAPI}
        decline={() => setShowTermsModal(false)}
      />
    </>
  );
}
