export { Image as LoadedPicture } from 'react-native';
