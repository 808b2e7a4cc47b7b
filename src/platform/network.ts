import * as Network from 'expo-network';

/** Reports the connection's type now and at every change; an answer that says nothing is passed on as it is. */
export function watchConnection(report: (state?: { type?: string }) => void) {
  Network.getNetworkStateAsync().then(report, () => {});
  const subscription = Network.addNetworkStateListener(report);
  return () => subscription.remove();
}
