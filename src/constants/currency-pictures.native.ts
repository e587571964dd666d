import type {CurrencyPicture} from '@/constants/currency-pictures';

// The bundler only finds files whose whole path stands here.
export const currencyPictures: Readonly<Record<string, CurrencyPicture>> = {
  btc: require('../../public/currencies/btc.png'),
  bch: require('../../public/currencies/bch.png'),
  eth: require('../../public/currencies/eth.png'),
  matic: require('../../public/currencies/matic.png'),
  arb: require('../../public/currencies/arb.png'),
  base: require('../../public/currencies/base.png'),
  op: require('../../public/currencies/op.png'),
  doge: require('../../public/currencies/doge.png'),
  ltc: require('../../public/currencies/ltc.png'),
  xrp: require('../../public/currencies/xrp.png'),
  usdc: require('../../public/currencies/usdc.png'),
  gusd: require('../../public/currencies/gusd.png'),
  busd: require('../../public/currencies/busd.png'),
  dai: require('../../public/currencies/dai.png'),
  usdp: require('../../public/currencies/usdp.png'),
  wbtc: require('../../public/currencies/wbtc.png'),
  weth: require('../../public/currencies/weth.png'),
  shib: require('../../public/currencies/shib.png'),
  ape: require('../../public/currencies/ape.png'),
  euroc: require('../../public/currencies/euroc.png'),
  pyusd: require('../../public/currencies/pyusd.png'),
  usdt: require('../../public/currencies/usdt.png'),
};
