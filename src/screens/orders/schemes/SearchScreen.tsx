import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { Nothing, Unloaded } from '@/components/Answers';
import { CustomTextInput } from '@/components/CustomTextInput';
import { Page } from '@/components/Page';
import { minimumNumberOfCharacterForSearch as least } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { ground } from '@/theme/ground';
import { pageMargin } from '@/theme/layout';

import type { Exchange, SchemeHit } from '../exchanges/exchange';
import { useLast } from '../parts/useLast';

import { HitList } from './HitList';
import { SchemeList } from './SchemeList';

/** Any scheme by its name. */
export function SearchScreen({ exchange: { routes, schemes: questions } }: { exchange: Exchange }) {
  const { member } = useParams(routes.search);
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [hit, setHit] = useState<SchemeHit>();
  const isEnough = text.length >= least;
  const search = useAnswer(isEnough ? questions.named(text, member) : undefined);
  const hits = useLast(search.answer);
  const lookUp = useAnswer(hit?.lookUp);
  const schemes = hit?.whole ? { ...lookUp, answer: [hit.whole] } : lookUp;

  useEffect(() => {
    // A keyboard that rises while the screen still slides in makes it stumble.
    const timer = setTimeout(() => field.current?.focus(), 300);
    return () => clearTimeout(timer);
  }, []);

  const type = (next: string) => {
    setText(next);
    setHit(undefined);
  };
  const choose = (next: SchemeHit) => {
    if (next === hit) void schemes.askAgain();
    setHit(next);
  };
  // What could not be looked up, or is no more, gives way to the names again.
  const isPicked = hit && !schemes.isMissing && schemes.answer?.length !== 0;
  const none = () => {
    if (!isEnough) return <Nothing picture={Search} text={`Type at least ${least} letters of the scheme’s name.`} />;
    if (search.isMissing) return <Unloaded what="The schemes" asked={search} />;
    return search.answer && <Nothing text="No schemes found." />;
  };
  const card = <MemberCard member={member} onPress={() => void AppNavigator.navigate(routes.member)} />;
  return (
    <Page title="Search From All Scheme">
      <View style={styles.field}>
        <CustomTextInput
          textInputRef={(input) => void (field.current = input)}
          header="Search Scheme"
          placeHolder="Search Scheme"
          value={text}
          onChangeText={type}
          showRightView={text !== ''}
          isLoading={search.isAsking}
          rightImage={close}
          rightLabel="Clear"
          rightAction={() => setText('')}
        />
      </View>
      {isPicked ? (
        <SchemeList
          asked={schemes}
          head={card}
          none="No schemes found."
          onBuy={(scheme) => void AppNavigator.navigate(routes.purchase, { scheme, member })}
        />
      ) : (
        <HitList hits={hits} none={none()} onChoose={choose} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: pageMargin, backgroundColor: ground.color } });
