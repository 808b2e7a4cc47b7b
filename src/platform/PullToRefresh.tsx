import { RefreshControl, type RefreshControlProps } from 'react-native';

/** What a ScrollView or a FlatList takes as its `refreshControl`. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl {...props} />;
