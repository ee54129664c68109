import type { WirelessCarrier, WirelessCarriersReply } from './endpoints';

/** Customers may leave out the signs in a name: "aceco" finds "Ace&Co". */
export function filterCarriers(carriers?: WirelessCarriersReply, query = ''): WirelessCarrier[] {
  const list = Object.values(carriers ?? {});
  const wanted = query.toLowerCase();
  return list.filter(({ name }) => {
    const plainName = name.replace(/[^a-z\d\s]/gi, '');
    return `${name} ${plainName}`.toLowerCase().includes(wanted);
  });
}
