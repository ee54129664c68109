const POCKET_ARGUMENTS = [
  'origin_pocket_id',
  'destination_pocket_id',
  'source_pocket_id',
  'pocket_id',
];

/** Pockets whose balance a command changes, by the arguments that name them. */
export const transferredPockets = (args: object = {}): string[] =>
  Object.entries(args)
    .filter(([name]) => POCKET_ARGUMENTS.includes(name))
    .map(([, pocketId]) => pocketId);
