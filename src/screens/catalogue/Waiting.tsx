import { StyleSheet, View } from 'react-native';

import { ActivityLoader, Loader, WebViewLoader } from '@/components/loaders';
import { DiagonalShimmerView, ShimmerRowView, ShimmerView } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';

import { Sample, Shelf } from './Shelf';

const Tile = ({ children }: React.PropsWithChildren) => (
  <View style={styles.tile}>
    <Text>₹12,34,567</Text>
    {children}
  </View>
);

export function Waiting() {
  return (
    <Shelf>
      <Sample name="Loader">
        <Tile>
          <Loader />
        </Tile>
        <Tile>
          <Loader loadingText="Fetching your folios" />
        </Tile>
      </Sample>
      <Sample name="Spinner, light, dark and small">
        <Tile>
          <ActivityLoader />
        </Tile>
        <Tile>
          <ActivityLoader background="dark" />
        </Tile>
        <Tile>
          <ActivityLoader size="small" />
        </Tile>
      </Sample>
      <Sample name="Web page">
        <WebViewLoader />
      </Sample>
      <Sample name="Shimmer: tile, row, diagonal">
        <View style={styles.row}>
          <ShimmerView />
        </View>
        <View style={styles.row}>
          <ShimmerRowView />
        </View>
        <View style={styles.row}>
          <DiagonalShimmerView />
        </View>
      </Sample>
    </Shelf>
  );
}

const styles = StyleSheet.create({
  tile: { height: 120, padding: 10, borderWidth: 1, borderColor: colors.lightgrey },
  row: { height: 40 },
});
