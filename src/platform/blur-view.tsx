import {isTransparencyReduced} from '@/platform/appearance';

export interface BlurViewProps {
  tint: 'light' | 'dark';
  /** How far what lies below is smeared, in pixels. */
  amount: number;
  /** Shown where the phone can't blur, or where its owner asked for solid colours. */
  solidColor: string;
}

const tints = {light: 'rgb(255 255 255 / 60%)', dark: 'rgb(0 0 0 / 60%)'};

/** Covers its parent from edge to edge. */
export const BlurView = ({tint, amount, solidColor}: BlurViewProps) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      ...(isTransparencyReduced()
        ? {background: solidColor}
        : {background: tints[tint], backdropFilter: `blur(${amount}px)`}),
    }}
  />
);
