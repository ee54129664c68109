import type { MarketType } from '@/domain/marketData/endpoints';

/** Made up. Prices are cents. */
export type Asset = {
  type: MarketType;
  symbol: string;
  name: string;
  yesterday: number;
  now: number;
  /** How far it strays in a year, as a share of its price. */
  unrest: number;
  category?: string;
  subcategory?: string;
  isFund?: boolean;
  about: string;
};

type Row = [symbol: string, name: string, yesterday: number, now: number, does: string];

const CATALOGUE: Record<string, Record<string, Row[]>> = {
  Technology: {
    Software: [
      ['PLVR', 'Pelavor Software', 18_420, 18_977, 'writes software for small offices'],
      ['CNTR', 'Contora Cloud', 24_310, 23_904, 'rents out computers by the minute'],
      ['FOLD', 'Foldline', 6_235, 6_301, 'makes a calendar that families share'],
    ],
    Devices: [
      ['QBIT', 'Quillbit Chips', 41_250, 43_128, 'makes chips for phones and cars'],
      ['LUMA', 'Luma Displays', 3_318, 3_287, 'makes thin screens'],
    ],
  },
  'Consumer goods & services': {
    Food: [
      ['HRBR', 'Harbor Street Foods', 4_210, 4_284, 'sells ready meals in paper boxes'],
      ['OATS', 'Morning Oats Company', 5_730, 5_742, 'bakes bread and breakfast bars'],
      ['BRRY', 'Berryfield Farms', 2_044, 2_011, 'grows fruit in greenhouses'],
    ],
    Shops: [
      ['GRV', 'Grovane', 8_640, 8_733, 'runs stores in most towns'],
      ['TRLY', 'Trolley & Sons', 3_905, 3_861, 'sells furniture for small rooms'],
      ['SOCK', 'Left Sock Outfitters', 1_560, 1_612, 'sells clothes for rainy days'],
    ],
  },
  Healthcare: {
    Care: [
      ['MEND', 'Mendwell Clinics', 12_130, 12_204, 'runs clinics that open at night'],
      ['IRIS', 'Iris Optical', 7_415, 7_390, 'grinds lenses'],
    ],
    Medicines: [
      ['SALV', 'Salvira Labs', 9_870, 9_512, 'looks for medicines against allergies'],
      ['HERB', 'Herbage Pharma', 4_625, 4_701, 'makes medicines that others invented'],
    ],
  },
  Energy: {
    Power: [
      ['GUST', 'Gustland Wind', 3_140, 3_222, 'puts up windmills at sea'],
      ['SUNY', 'Sunnyroof', 5_218, 5_104, 'puts solar panels on roofs'],
      ['WATT', 'Wattering Grid', 6_790, 6_802, 'keeps the lights on in nine states'],
    ],
    Fuel: [['PIPE', 'Pipestone Oil', 8_055, 7_968, 'pumps oil and sells it']],
  },
  Finance: {
    Banks: [
      ['VALT', 'Vaultham Bank', 11_220, 11_305, 'lends to farms and workshops'],
      ['PENY', 'Penny Lane Savings', 2_870, 2_877, 'keeps savings'],
    ],
    Insurance: [['BROL', 'Brolly Insurance', 15_640, 15_598, 'insures houses against water']],
  },
  Travel: {
    'On the ground': [
      ['NLRL', 'Northline Rail', 11_875, 11_790, 'runs freight trains'],
      ['VOLT', 'Voltaro Motors', 22_460, 23_381, 'builds electric vans'],
      ['BIKE', 'Two Wheel Works', 1_985, 1_990, 'rents out bicycles'],
    ],
    'In the air': [['KITE', 'Kitehawk Airways', 4_380, 4_265, 'flies to islands']],
  },
  ETFs: {
    'Whole market': [
      ['ALLS', 'All Shares Fund', 48_210, 48_392, 'holds a little of every company'],
      ['BIGS', 'Big Five Hundred Fund', 52_640, 52_815, 'holds the five hundred largest companies'],
      ['WRLD', 'Round the World Fund', 11_430, 11_418, 'holds companies from forty countries'],
    ],
    Sectors: [
      ['TECF', 'Tech Basket Fund', 38_150, 38_602, 'holds makers of software and chips'],
      ['GRNF', 'Green Power Fund', 6_220, 6_241, 'holds makers of wind and solar power'],
    ],
    Bonds: [
      ['BNDF', 'Steady Bond Fund', 7_310, 7_312, 'holds government bonds'],
      ['SHRT', 'Short Bond Fund', 5_004, 5_004, 'holds bonds that end within a year'],
    ],
  },
};

const equities = Object.entries(CATALOGUE).flatMap(([category, subcategories]) =>
  Object.entries(subcategories).flatMap(([subcategory, rows]) =>
    rows.map(([symbol, name, yesterday, now, does]): Asset => {
      const isFund = category === 'ETFs';
      const unrest = subcategory === 'Bonds' ? 0.01 : isFund ? 0.08 : 0.2;
      const about = `${name} ${does}.`;
      return {
        type: 'equities',
        symbol,
        name,
        yesterday,
        now,
        unrest,
        category,
        subcategory,
        isFund,
        about,
      };
    }),
  ),
);

const coins: Asset[] = [
  {
    type: 'cryptocurrencies',
    symbol: 'BTC',
    name: 'Bitcoin',
    yesterday: 6_979_310,
    now: 7_133_793,
    unrest: 0.35,
    about:
      'Bitcoin was the first digital coin. Nobody issues it: computers all over the world keep one list of who owns what. There will never be more than 21 million of them.',
  },
  {
    type: 'cryptocurrencies',
    symbol: 'ETH',
    name: 'Ether',
    yesterday: 349_167,
    now: 346_375,
    unrest: 0.45,
    about:
      'Ether is the coin of Ethereum, a network that runs small programs as well as payments. Whoever uses the network pays for it in ether.',
  },
];

export const assets: Asset[] = [...coins, ...equities];

export const findAsset = (symbol?: string): Asset | undefined =>
  assets.find((asset) => asset.symbol === symbol);
