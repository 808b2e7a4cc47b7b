import Mars from 'lucide-react-native/icons/mars';
import Transgender from 'lucide-react-native/icons/transgender';
import Venus from 'lucide-react-native/icons/venus';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButtonWithTopImage } from '@/components/buttons';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import { Text } from '@/components/Text';
import { Wizard } from '@/components/Wizard';
import type { Change } from '@/session/draft';
import { formRoom, space } from '@/theme/layout';

import { holderSteps, newHolder, type Holder } from './holder';
import { getBSEV2MasterFromAPI, getBSEV2MasterV2Data } from './master';
import { clientRecord } from './record';

const pictures: Record<string, typeof Mars> = { M: Mars, F: Venus, O: Transgender };

const Gender = ({ form, change }: OwnViewProps<Holder>) => (
  <View role="radiogroup" aria-label="Gender" style={styles.group}>
    <Text look="name">Gender</Text>
    <View style={styles.row}>
      {getBSEV2MasterV2Data().gender.map(({ code, name }) => (
        <CustomButtonWithTopImage
          key={code}
          text={name}
          image={pictures[code]}
          isSelected={form.gender === code}
          buttonStyle={styles.gender}
          onPress={() => change({ gender: code })}
        />
      ))}
    </View>
  </View>
);

const views = { Gender };
const tips = { next: 'Next Step', previous: 'Previous Step' };

/** The choices are there from the start; pulled down, a page asks for newer ones. */
const masterList = { isPulled: false, isMissing: false, pull: () => void getBSEV2MasterFromAPI() };

/** The first holder of a registration over the exchange's second interface. */
export function BSERegistrationV2Screen() {
  const [holder, setHolder] = useState(newHolder);
  const [index, setIndex] = useState(0);
  const record = useRef(clientRecord(holder));
  useEffect(() => void getBSEV2MasterFromAPI(), []);

  const change: Change<Holder> = (changes) =>
    setHolder((now) => ({ ...now, ...(typeof changes === 'function' ? changes(now) : changes) }));
  // Newer codes show from the next page on.
  const steps = useMemo(() => holderSteps(getBSEV2MasterV2Data(), () => setIndex(1)), [index]); // eslint-disable-line react-hooks/exhaustive-deps
  const goOn = () => {
    record.current = clientRecord(holder);
    setIndex(Math.min(index + 1, steps.length - 1));
  };
  return (
    <Wizard
      title="BSE Onboarding"
      process="BSE Registration"
      index={index}
      onGoBack={setIndex}
      pages={steps.map(({ title, page }, place) => ({
        title,
        isDone: place < index,
        page: () => (
          <FormPage
            {...{ page, change, views, tips }}
            form={holder}
            lists={[masterList]}
            onPrevious={place > 0 ? () => setIndex(place - 1) : undefined}
            onNext={goOn}
          />
        ),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  group: { ...formRoom, gap: space.s },
  row: { flexDirection: 'row', gap: space.s },
  gender: { flex: 1, paddingHorizontal: space.s },
});
