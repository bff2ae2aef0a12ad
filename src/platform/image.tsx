export {
  Image,
  ImageBackground,
  type ImageProps,
  type ImageSource,
  type ImageStyle,
} from 'expo-image';
