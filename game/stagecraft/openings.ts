// The gestures that bring out the third thing of a wall (`WallLevelBase`).

/** The two things on a wall, or the halves that slide them: 0 is the left or the upper one. */
export type Half = 0 | 1;

export interface OpeningRow {
  /** The halves to slide, in the order in which a hand shows it: away from each other, or towards. */
  readonly halves?: readonly Half[];
  readonly slid?: 'apart' | 'together';
  /** Each half has to be slid by itself. */
  readonly oneByOne?: true;
  /** The other half will do as well, unless the role has to go to the third thing afterwards. */
  readonly orOther?: true;
  /** The node that is touched, if no half is slid, or besides. */
  readonly handle?: 'doubleClickWall' | 'doubleClickWall2' | 'clickWall' | 'LSlideWall2';
  /** "moveTool" is carried to the wall, or the left thing's picture to the right one. */
  readonly carried?: 'tool' | 'picture';
  /** It glimmers at the left thing (-1), at the right one (1), or between the two. */
  readonly glimmers?: -1 | 0 | 1;
  /** How the two things make way, if they have not been slid away by themselves. */
  readonly makeWay?: 'meet' | 'rightLeaves' | 'bothLeave';
}

const rows = {
  away: { halves: [0, 1], slid: 'apart', oneByOne: true, glimmers: 0 },
  awayRight: { halves: [1], slid: 'apart', orOther: true, glimmers: 1, makeWay: 'rightLeaves' },
  // Whoever pulls a half away tears the seam, too.
  split: { halves: [0, 1], slid: 'apart', handle: 'LSlideWall2', glimmers: 0, makeWay: 'bothLeave' },
  // A light between things that are slid together would say "stand here".
  merge: { halves: [1, 0], slid: 'together', makeWay: 'meet' },
  join: { halves: [1, 0], slid: 'together', oneByOne: true },
  push: { halves: [1], slid: 'together', makeWay: 'meet' },
  onto: { carried: 'picture' },
  double: { handle: 'doubleClickWall', glimmers: -1 },
  tapRight: { handle: 'clickWall', glimmers: 1 },
  doubleRight: { handle: 'doubleClickWall2', glimmers: 1 },
  carry: { carried: 'tool', makeWay: 'bothLeave' },
} as const satisfies Readonly<Record<string, OpeningRow>>;

export type Opening = keyof typeof rows;
export const OPENINGS: Readonly<Record<Opening, OpeningRow>> = rows;
