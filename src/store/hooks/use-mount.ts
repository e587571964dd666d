import {type EffectCallback, useEffect, useState} from 'react';

/** Runs the function given on the first render, once. What it returns runs at the end. */
export const useMount = (onMount: EffectCallback) => {
  const [first] = useState(() => onMount);
  useEffect(first, [first]);
};
