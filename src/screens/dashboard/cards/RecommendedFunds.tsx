import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { Nothing, Unloaded } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { ShimmerShape } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { FittingText } from '@/platform/FittingText';
import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';

import type { HomeScreen, LayoutProps } from '../layoutProps';

import type { Looks } from './looks';
import { recommendedFundsStyles } from './recommendedFundsStyles';
import { Section } from './Section';

interface Props extends Partial<Pick<LayoutProps, 'recommendedFunds' | 'loadingRecommendedFunds'>> {
  /** They could not be loaded: this asks again. */
  askAgain?: () => Promise<unknown>;
  onSelectFund?: HomeScreen['investNowAction'];
  look: Looks['recommendedFunds'];
}

export const RecommendedFunds = memo(function RecommendedFunds({
  recommendedFunds = [],
  loadingRecommendedFunds = false,
  askAgain,
  onSelectFund,
  look,
}: Props) {
  // The brand's colours are part of what a look says.
  const brandColors = useAppState((state) => state.brandColors);
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const styles = useMemo(() => recommendedFundsStyles(look), [look, brandColors]);
  const Frame = look.face ? Section : Card;
  return (
    <Frame title={look.title}>
      {recommendedFunds.length > 0 ? (
        <View style={styles.grid}>
          {recommendedFunds.map(({ catId, categoryName, categoryImage }, index) => (
            <Touchable key={index} style={styles.tile} onPress={() => onSelectFund?.(catId)}>
              <Picture
                source={categoryImage ? { uri: categoryImage } : undefined}
                style={styles.picture}
                tintColor={look.tint && inkOn(colors.white, colors[look.tint])}
              />
              <FittingText style={styles.name} numberOfLines={2} minimumFontScale={0.7}>
                {categoryName}
              </FittingText>
            </Touchable>
          ))}
        </View>
      ) : loadingRecommendedFunds ? (
        <View style={styles.grid} aria-hidden>
          {Array.from({ length: 8 }, (_, index) => (
            <View key={index} style={styles.tile}>
              <View style={styles.picture}>
                <ShimmerShape />
              </View>
              <Text style={styles.name}> </Text>
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          {askAgain ? (
            <Unloaded what="The recommended funds" asked={{ askAgain }} />
          ) : (
            <Nothing text={'No scheme shortlisted\nPlease contact with your distributor'} />
          )}
        </View>
      )}
    </Frame>
  );
});
