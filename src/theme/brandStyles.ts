import { colors } from './colors';

/** Styles with the brand's colours: a function that views call when they draw, which builds only after a change. */
export function brandStyles<Styles>(build: () => Styles) {
  let styles: Styles;
  let builtWith: string | undefined;
  return () => {
    const present = colors.appPrimaryColor + colors.appSecondryColor;
    if (present !== builtWith) styles = build();
    builtWith = present;
    return styles;
  };
}
