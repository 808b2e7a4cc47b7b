import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Question } from '@/api/questions';
import { kycHeaders } from '@/api/headers';
import { CustomButton } from '@/components/buttons';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import { Picture } from '@/components/Picture';
import { useAnswer } from '@/session/answers';
import { useDraftPage } from '@/session/draft';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';
import { textOf } from '@/utils/fields';

import { nameOfPAN } from '../panName';

import { useKyc } from './kyc';
import { nothingAccepted } from './papers';
import { personalForm, type PersonalForm } from './person';
import { isCaptchaAsked, kycUrls, somethingWrong } from './provider';

const captcha: Question<{ id: string; fileURL: string }> = {
  url: kycUrls.generateCaptcha,
  json: {},
  headers: kycHeaders(),
  read: ({ id, fileURL }) => ({ id: textOf(id), fileURL: textOf(fileURL) }),
  words: { lost: somethingWrong },
};

/** The provider wants to see that a person is asking. */
function CaptchaPicture({ change }: OwnViewProps<PersonalForm>) {
  const { answer, isAsking, askAgain } = useAnswer(captcha, { kept: 'session', asks: false });
  const reload = () => {
    change({ captcha: '' });
    void askAgain();
  };
  return (
    <View style={styles.captcha}>
      <Picture source={answer && { uri: answer.fileURL }} style={styles.picture} label="Captcha" />
      <CustomButton
        look="quiet"
        image={RefreshCw}
        imageStyle={{ tintColor: inkOn(colors.white, colors.appPrimaryColor) }}
        text="Reload Captcha"
        isLoading={isAsking}
        onPress={reload}
      />
    </View>
  );
}

const views = { CaptchaPicture };

/** Who the investor is: with that the provider opens an onboarding. */
export function PersonalPage() {
  const { draft, provider, run, say, goTo } = useKyc();
  const [personal, change] = useDraftPage(draft, 'personal');
  const name = useAnswer(nameOfPAN());
  const asksCaptcha = isCaptchaAsked();
  const picture = useAnswer(asksCaptcha ? captcha : undefined, { kept: 'session' });

  const form = useMemo(
    (): PersonalForm => ({
      ...personal,
      name: name.answer || personal.name,
      isNameKnown: Boolean(name.answer),
      isFetchingName: name.isAsking && !name.answer,
      isCaptchaAsked: asksCaptcha,
    }),
    [personal, name.answer, name.isAsking, asksCaptcha],
  );
  const next = () =>
    run(async () => {
      const solved = asksCaptcha ? { id: picture.answer?.id ?? '', text: form.captcha } : undefined;
      if (solved) {
        say('Verifying Captcha');
        await provider.checkCaptcha(solved);
      }
      say('Create Onboarding');
      const { email, mobileNumber } = form;
      const onboarding = await provider.begin({ name: form.name, email, mobileNumber }, solved);
      change({ name: form.name });
      draft.papers.setState({ accepted: { ...nothingAccepted, onboarding } });
      goTo(1);
    });
  return (
    <FormPage
      lead="We check who you are, once and for all your investments. It takes about ten minutes."
      page={personalForm}
      next={asksCaptcha ? 'Verify Captcha' : 'Next'}
      {...{ form, change, views }}
      onNext={next}
    />
  );
}

const styles = StyleSheet.create({
  captcha: { alignItems: 'center', gap: space.m, marginVertical: space.m },
  picture: { width: 250, height: 120, borderWidth: 1, borderColor: ground.line },
});
