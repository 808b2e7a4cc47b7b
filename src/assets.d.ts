declare module '*.svg' {
  import type { FC } from 'react';
  import type { SvgProps } from 'react-native-svg';

  const Picture: FC<SvgProps>;
  export default Picture;
}

declare module '*.ttf' {
  const file: number;
  export default file;
}

declare module '*.png' {
  const file: number;
  export default file;
}

declare module '*.css';
