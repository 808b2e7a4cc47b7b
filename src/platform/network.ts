import * as Network from 'expo-network';

/** An iPhone behind a VPN is connected without knowing by what; "unknown" would count as offline. */
const definite = ({ type, isConnected }: Network.NetworkState) => ({
  type: isConnected && type === Network.NetworkStateType.UNKNOWN ? Network.NetworkStateType.OTHER : type,
});

/** Reports the connection's type now and at every change. */
export function watchConnection(report: (state: { type?: string }) => void) {
  Network.getNetworkStateAsync().then(
    (state) => report(definite(state)),
    () => {},
  );
  const subscription = Network.addNetworkStateListener((state) => report(definite(state)));
  return () => subscription.remove();
}
