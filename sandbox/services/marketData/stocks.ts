/**
 * Gives a fixed list of three stocks, each with a symbol, a name and prices for two days.
 */
export type Stock = { symbol: string; name: string; yesterday: number; now: number };

/** Made up. Prices are cents. */
export const stocks: Stock[] = [
  { symbol: 'HRBR', name: 'Harbor Street Foods', yesterday: 4_210, now: 4_284 },
  { symbol: 'NLRL', name: 'Northline Rail', yesterday: 11_875, now: 11_790 },
  { symbol: 'GRV', name: 'Grovane', yesterday: 8_640, now: 8_733 },
];
