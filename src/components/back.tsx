import {Circle, Path, Svg} from 'react-native-svg';
import {useTheme} from '@/components/use-theme';
import {LightBlack, NeutralSlate, SlateDark, White} from '@/constants/colors';
import {IS_ANDROID} from '@/constants/constants';

interface BackProps {
  color?: string;
  background?: string;
  opacity?: number;
  /** For the headers of the older stack style. */
  stackNavigation?: boolean;
}

// Android's headers place and size their back images otherwise.
const placement = IS_ANDROID ? {transform: [{translateX: -11}, {scale: 1.1}]} : undefined;

/** The round back arrow of the headers: only the picture, the header makes it a button. */
export const Back = ({color, background, opacity, stackNavigation}: BackProps) => {
  const {dark} = useTheme();
  return (
    <Svg
      width={40}
      height={40}
      viewBox="0 0 41 41"
      style={[{marginBottom: 5}, stackNavigation ? {marginLeft: 15} : placement]}
    >
      <Circle
        cx={20.5}
        cy={20.5}
        r={20.5}
        fill={background ?? (dark ? LightBlack : NeutralSlate)}
        opacity={opacity || 0.1}
      />
      <Path
        d="M28 20.5H13m6.5-6.5L13 20.5l6.5 6.5"
        fill="none"
        stroke={color ?? (dark ? White : SlateDark)}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};
