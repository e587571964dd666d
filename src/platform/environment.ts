import {installNodeGlobals} from '@/platform/node-globals';

installNodeGlobals();

try {
  // Some packages write to the console when this entry names them.
  localStorage.setItem('debug', '');
} catch {
  // The browser keeps no data for this page, so there is no entry either.
}
