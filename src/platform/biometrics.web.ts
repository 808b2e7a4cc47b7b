const none = async (): Promise<never> => {
  throw new Error('No biometrics in a browser');
};

export const biometrics: typeof import('./biometrics').biometrics = {
  checkSensor: none,
  authenticate: none,
  release() {},
};
