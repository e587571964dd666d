export {Circle, G, Path, Svg} from 'react-native-svg';
