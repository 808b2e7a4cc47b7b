import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { PageControlView } from '@/components/investWidgets';
import { Pager } from '@/components/Pager';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { layout, space } from '@/theme/layout';

import { Sample, Shelf } from './Shelf';

const names = ['One', 'Two', 'Three'];
const width = layout.window.width - 2 * space.l;

const Card = ({ name }: { name: string }) => (
  <View style={[styles.card, { backgroundColor: colors.appPrimaryColor }]}>
    <Text style={{ color: textOn(colors.appPrimaryColor) }}>{name}</Text>
    <CustomButton text={`Open ${name}`} buttonStyle={styles.button} textStyle={styles.text} />
  </View>
);

export function Pages() {
  const [near, setNear] = useState(0);
  const [index, setIndex] = useState(0);
  const [rest, setRest] = useState(0);
  return (
    <Shelf>
      <Sample name="Turned by hand, with dots and a button">
        <Pager width={width} index={near} onNearestChange={setNear} onIndexChange={setRest} label="Cards">
          {names.map((name) => (
            <Card key={name} name={name} />
          ))}
        </Pager>
        <PageControlView array={names} selectedIndex={near} />
        <Text>At rest: {names[rest]}</Text>
        <CustomButton text="Next" onPress={() => setNear((near + 1) % names.length)} />
      </Sample>
      <Sample name="Turns by itself every 4.5 seconds">
        <Pager width={width} turnEvery={4500} onNearestChange={setIndex} label="Offers">
          {names.map((name) => (
            <Card key={name} name={`Offer ${name}`} />
          ))}
        </Pager>
        <PageControlView array={names} selectedIndex={index} />
      </Sample>
    </Shelf>
  );
}

const styles = StyleSheet.create({
  card: { height: 120, marginHorizontal: space.s, padding: space.l, borderRadius: 10, justifyContent: 'space-between' },
  button: { borderRadius: 8, backgroundColor: colors.white },
  text: { color: colors.black },
});
