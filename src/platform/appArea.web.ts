const widestPhone = 480;

/** A window wider than a phone shows the app in a phone-wide column in its middle. */
export const appArea =
  typeof window === 'undefined'
    ? { width: 390, height: 844 }
    : { width: Math.min(window.innerWidth, widestPhone), height: window.innerHeight };
