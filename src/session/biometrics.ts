import { playedSensor } from '@/config/brand';
import { biometrics as ofThisPhone } from '@/platform/biometrics';

const play = ({ kind, answers }: NonNullable<typeof playedSensor>): typeof ofThisPhone => ({
  checkSensor: async () => kind,
  async authenticate() {
    if (!answers.shift()) throw new Error('Cancelled');
  },
  release() {},
});

/** The phone's facility that knows its owner by finger or face. */
export const biometrics = playedSensor ? play(playedSensor) : ofThisPhone;
