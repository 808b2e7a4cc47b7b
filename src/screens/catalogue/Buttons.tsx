import Save from 'lucide-react-native/icons/piggy-bank';
import { useState } from 'react';
import { View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import close from '@/assets/images/common/close.svg';
import {
  CustomAnimatedButton,
  CustomButton,
  CustomButtonWithTopImage,
  CustomImageButton,
  CustomRadioButton,
} from '@/components/buttons';
import { Card } from '@/components/Card';
import { Entries, Entry } from '@/components/Entries';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { Sample, Shelf } from './Shelf';

const row = { flexDirection: 'row', gap: space.s, alignItems: 'center' } as const;
const white = { color: colors.white, tintColor: colors.white };

export function Buttons() {
  const [chosen, setChosen] = useState('Growth');
  const [taps, setTaps] = useState(0);
  const tap = () => setTaps(taps + 1);
  const isChosen = (text: string) => ({ text, isSelected: chosen === text, onPress: () => setChosen(text) });
  return (
    <Shelf>
      <Sample name="Looks">
        {(['primary', 'quiet', 'danger', 'link'] as const).map((look) => (
          <CustomButton key={look} look={look} text={look} />
        ))}
      </Sample>
      <Sample name={`Plain, tapped ${taps} times`}>
        <CustomButton text="Add to cart" onPress={tap} />
        <CustomButton text="Rounded" buttonStyle={{ borderRadius: 8 }} onPress={tap} />
        <CustomButton text="Loading" isLoading onPress={tap} />
        <CustomButton text="Disabled looks the same" disabled onPress={tap} />
        <CustomButton text="With pictures" image={Save} rightImage={nextArrow} imageStyle={white} onPress={tap} />
        <CustomButton text="A label that is much too long for one line of a phone wraps and stays readable" />
      </Sample>
      <Sample name="Ways on">
        <Entries>
          <Entry image={Save} text="Transaction Logs" onPress={tap} />
          <Entry image={Save} text="A choice" note="What it means" control={<Text look="name">On</Text>} />
        </Entries>
      </Sample>
      <Sample name="Underlined, as tabs">
        <View style={row} role="tablist">
          {['Growth', 'Dividend'].map((text) => (
            <CustomButton
              key={text}
              {...isChosen(text)}
              role="tab"
              showUnderLine={chosen === text}
              buttonStyle={{ flex: 1, backgroundColor: colors.white }}
              textStyle={{ color: colors.black }}
            />
          ))}
        </View>
      </Sample>
      <Sample name="With a circle">
        <View role="radiogroup">
          {['Growth', 'Dividend'].map((text) => (
            <CustomButton
              key={text}
              {...isChosen(text)}
              showSelection
              buttonStyle={{ backgroundColor: colors.white, justifyContent: 'flex-start' }}
              textStyle={{ color: colors.black }}
            />
          ))}
        </View>
      </Sample>
      <Sample name="Radio cards">
        <View role="radiogroup">
          {['Growth', 'Dividend'].map((text) => (
            <CustomRadioButton key={text} {...isChosen(text)} showSelection />
          ))}
        </View>
      </Sample>
      <Sample name="Animated">
        <CustomAnimatedButton text="Gives way" buttonStyle={{ borderRadius: 20 }} onPress={tap} />
        <CustomAnimatedButton
          text="In a fixed height"
          buttonStyle={{ height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 8 }}
        />
      </Sample>
      <Sample name="Whatever else can be tapped">
        <Touchable onPress={tap}>
          <Card>
            <Text look="title">Growth</Text>
          </Card>
        </Touchable>
      </Sample>
      <Sample name="Pictures alone">
        <View style={row}>
          <CustomImageButton image={close} label="Close" onPress={tap} />
          <CustomImageButton image={close} label="Close, small" imageStyle={{ width: 16, height: 16 }} onPress={tap} />
          <CustomImageButton image={close} label="Close, loading" isLoading onPress={tap} />
        </View>
      </Sample>
      <Sample name="Picture above the text">
        <View style={row}>
          {['Growth', 'Dividend'].map((text) => (
            <CustomButtonWithTopImage
              key={text}
              {...isChosen(text)}
              image={Save}
              buttonStyle={{ flex: 1, borderWidth: 1, borderRadius: 10 }}
            />
          ))}
        </View>
      </Sample>
    </Shelf>
  );
}
