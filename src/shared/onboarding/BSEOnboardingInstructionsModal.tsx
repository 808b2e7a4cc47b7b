import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { CardShapes, Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { PageControlView } from '@/components/investWidgets';
import { ModalFrame } from '@/components/ModalFrame';
import { Page } from '@/components/Page';
import { Pager } from '@/components/Pager';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { layout, pageMargin, space } from '@/theme/layout';
import { listOf, textOf, textsOf } from '@/utils/fields';

interface Instruction {
  url: string;
  title: string;
  points: string[];
}

const instructions: Question<Instruction[]> = {
  url: API_URLS.bseInvest.bseInstructions,
  method: 'GET',
  read: ifSet(({ data }) =>
    listOf(data, ({ url, title, points }) => ({ url: textOf(url), title: textOf(title), points: textsOf(points) })),
  ),
  words: { refused: '' },
};

/** What stands between asterisks is important, and all that is said of its point. */
const Point = ({ text }: { text: string }) => {
  const [, important] = text.split('*');
  return (
    <View style={styles.point}>
      <Text look="body">•</Text>
      <Text look="body" tone={important ? 'danger' : 'quiet'} style={[styles.words, !!important && styles.important]}>
        {important || text}
      </Text>
    </View>
  );
};

const InstructionPage = ({ url, title, points }: Instruction) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Picture source={url ? { uri: url } : undefined} style={styles.picture} />
    <Text look="title" role="heading" numberOfLines={4} isCentered>
      {title}
    </Text>
    {points.map((point) => (
      <Point key={point} text={point} />
    ))}
  </ScrollView>
);

interface Props {
  visible?: boolean;
  setVisible?: (isVisible: boolean) => void;
}

/** The exchange's mails, step by step. */
export function BSEOnboardingInstructionsModal({ visible = false, setVisible }: Props) {
  const asked = useAnswer(visible ? instructions : undefined);
  const [present, setPresent] = useState(0);
  const pages = asked.answer ?? [];
  const leave = () => {
    setVisible?.(false);
    setPresent(0);
  };
  return (
    <ModalFrame visible={visible} animation="slide" place="fill" onClose={leave} label="BSE Onboarding Instructions">
      <Page
        title="BSE Onboarding Instructions"
        showLeft={false}
        showRight
        rightIcon={close}
        rightLabel="Close"
        rightAction={leave}
      >
        {asked.isMissing && <Unloaded what="The instructions" asked={asked} />}
        {asked.isAsking && !pages.length && <CardShapes count={2} />}
        <Pager index={present} onIndexChange={setPresent} label="Instructions" style={styles.pages}>
          {pages.map((page) => (
            <InstructionPage key={page.title} {...page} />
          ))}
        </Pager>
        <PageControlView array={pages} selectedIndex={present} />
        <CustomButton
          text="Next"
          rightImage={ArrowRight}
          imageStyle={{ tintColor: textOn(colors.appPrimaryColor) }}
          buttonStyle={styles.next}
          onPress={() => (present < pages.length - 1 ? setPresent(present + 1) : leave())}
        />
      </Page>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { gap: space.m, padding: pageMargin },
  picture: { width: '100%', height: 0.5 * layout.window.width },
  point: { flexDirection: 'row', gap: space.s },
  words: { flex: 1 },
  important: { fontStyle: 'italic' },
  next: { margin: pageMargin },
});
