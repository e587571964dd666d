/** The parts of a vector drawing, as a browser names them. */
export const Svg = 'svg';
export const Circle = 'circle';
export const Path = 'path';
export const G = 'g';
