import type * as ChainLibrary from '@/lib/chain/core';

/** The app's one entry to the wallet-service client and the chain library that it brings. */
export class QwcProvider {
  private static instance?: QwcProvider;

  private constructor() {}

  static getInstance(): QwcProvider {
    QwcProvider.instance ??= new QwcProvider();
    return QwcProvider.instance;
  }

  /**
   * The chain library is loaded with the first call, not with the app: nothing on the first
   * screen needs it, and it takes some 20 ms even on a quick computer.
   */
  getCore() {
    const {Core}: typeof ChainLibrary = require('@/lib/chain/core');
    return Core;
  }

  getQuendra() {
    return this.getCore().QuendraLib;
  }

  getQuendraCash() {
    return this.getCore().QuendraLibCash;
  }

  getQuendraDoge() {
    return this.getCore().QuendraLibDoge;
  }

  getQuendraLtc() {
    return this.getCore().QuendraLibLtc;
  }
}
