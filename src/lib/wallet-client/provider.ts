import {Core} from '@/lib/chain/core';

/** The app's one entry to the wallet-service client and the chain library that it brings. */
export class QwcProvider {
  private static instance?: QwcProvider;

  private constructor() {}

  static getInstance(): QwcProvider {
    QwcProvider.instance ??= new QwcProvider();
    return QwcProvider.instance;
  }

  getCore() {
    return Core;
  }

  getQuendra() {
    return Core.QuendraLib;
  }

  getQuendraCash() {
    return Core.QuendraLibCash;
  }

  getQuendraDoge() {
    return Core.QuendraLibDoge;
  }

  getQuendraLtc() {
    return Core.QuendraLibLtc;
  }
}
