const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

export const generateRandomColor = (opacity = 1) => {
  const parts = [randomBelow(256), randomBelow(256), randomBelow(256)];
  return opacity === 1 ? `rgb(${parts})` : `rgba(${[...parts, opacity]})`;
};

/** A dark colour of three digits, such as #e44. */
export const generateDarkHexColor = () => `#${randomBelow(16).toString(16)}${String(randomBelow(8)).repeat(2)}`;
