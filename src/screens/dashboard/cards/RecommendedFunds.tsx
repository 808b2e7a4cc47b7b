import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';

import type { HomeScreen, LayoutProps } from '../layoutProps';

import type { Looks } from './looks';
import { recommendedFundsStyles } from './recommendedFundsStyles';

interface Props extends Partial<Pick<LayoutProps, 'recommendedFunds' | 'loadingRecommendedFunds'>> {
  onSelectFund?: HomeScreen['investNowAction'];
  look: Looks['recommendedFunds'];
}

export const RecommendedFunds = memo(function RecommendedFunds({
  recommendedFunds = [],
  loadingRecommendedFunds = false,
  onSelectFund,
  look,
}: Props) {
  const styles = useMemo(() => recommendedFundsStyles(look), [look]);
  const isEmpty = recommendedFunds.length === 0;
  return (
    <Card title="Top Performing Funds">
      {isEmpty ? (
        <View style={styles.empty}>
          <Text style={styles.emptyText}>{'No scheme shortlisted\nPlease contact with your distributor'}</Text>
          {loadingRecommendedFunds && <ShimmerView />}
        </View>
      ) : (
        <View style={styles.grid}>
          {recommendedFunds.map(({ catId, categoryName, categoryImage }, index) => (
            <Touchable key={index} style={styles.tile} onPress={() => onSelectFund?.(catId)}>
              <Picture source={categoryImage ? { uri: categoryImage } : undefined} style={styles.picture} />
              <Text style={styles.name}>{categoryName}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </Card>
  );
});
