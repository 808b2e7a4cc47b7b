import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardShapes, Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { refreshView } from '@/components/refreshView';
import { Text } from '@/components/Text';
import { usePullAll } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { lendingInvestor, lendingStep, type LendingStep } from '@/shared/partners/lending';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import { Banners } from './Banners';
import { limitsOf, termsOf } from './figures';
import { PullArrow } from './PullArrow';
import { banners, lendingMaster, lendingSchemes, silent } from './questions';
import { UnfoldingCard } from './UnfoldingCard';

const ways: Record<LendingStep, string> = {
  registration: 'Get Started',
  documents: 'Upload Documents',
  verification: 'Resend Email',
  done: 'Go to Dashboard',
};

const steps = ['Registration', 'Upload Documents', 'Authorization and RBI Compliance'];
const order = Object.keys(ways);

const Step = ({ title, isDone }: { title: string; isDone: boolean }) => (
  <View style={styles.step}>
    <Picture
      source={isDone ? CircleCheck : Circle}
      tintColor={isDone ? colors.laPalma : colors.greyText}
      label={isDone ? 'Done' : 'To do'}
      style={styles.mark}
    />
    <Text look="name" style={styles.stepName}>
      {title}
    </Text>
  </View>
);

const Status = ({ step }: { step: LendingStep }) => (
  <Card>
    <Text look="title" role="heading">
      Onboarding Status
    </Text>
    {steps.map((title, place) => (
      <Step key={title} title={title} isDone={place < order.indexOf(step)} />
    ))}
    {step === 'verification' && (
      <>
        <Text look="body" tone="quiet">
          {
            'Please check your email with subject "DuzOzeClub | Grant of Authorization | Compliance Acceptance" and verify it.'
          }
        </Text>
        <Text look="body" tone="quiet">
          {'If you haven\'t get mail. Please click on "Resend Email" to resend.'}
        </Text>
      </>
    )}
  </Card>
);

/** What the lending partner offers, and how far the investor is on the way to it. */
export function LendingStartScreen() {
  const master = useFresh(lendingMaster());
  const schemes = useFresh({ ...lendingSchemes(), words: silent });
  const features = useFresh(banners());
  const investor = useFresh({ ...lendingInvestor(), words: silent });
  const { isPulled, pull } = usePullAll(master, schemes, features, investor);
  const about = master.answer?.about;
  const step = investor.answer === undefined ? undefined : lendingStep(investor.answer);
  return (
    <Page title="Peer to Peer">
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={refreshView({ refreshing: isPulled, onRefresh: pull })}
      >
        <Banners banners={features.answer} />
        {about && (about.header || about.detail) && (
          <View style={styles.about}>
            <Text look="title" role="heading">
              {about.header}
            </Text>
            <Text look="body" tone="quiet">
              {about.detail}
            </Text>
          </View>
        )}
        {step && step !== 'registration' && <Status step={step} />}
        {step && (
          <CustomButton
            text={ways[step]}
            onPress={() => void AppNavigator.replace(step === 'done' ? 'DuzOzeDashboard' : 'DuzOzeOnboarding')}
          />
        )}
        {!step && (investor.isMissing ? <Unloaded what="Your status" asked={investor} /> : <CardShapes count={1} />)}
        {!!schemes.answer?.length && (
          <View>
            <Text look="title" role="heading" isCentered>
              Explore Schemes
            </Text>
            <PullArrow />
          </View>
        )}
        {schemes.isMissing && <Unloaded what="The schemes" asked={schemes} />}
        {schemes.answer?.map((scheme) => (
          <UnfoldingCard
            key={scheme.id}
            title={scheme.schemeName}
            note={scheme.platform}
            figures={[termsOf(scheme), limitsOf(scheme)]}
          />
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: pageMargin, paddingBottom: space.xxl },
  about: { gap: space.s },
  step: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  stepName: { flex: 1 },
  mark: { width: 24, height: 24 },
});
