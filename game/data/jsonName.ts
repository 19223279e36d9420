/** The game's tables. Lists of levels are named by their mode; the main line has several orders. */
const JSON_NAMES = [
  'type_config',
  'level_config',
  'level_end',
  'all',
  'type1',
  'type2',
  'type3',
  'type4',
  'type5',
  'type6',
  'type7',
  'type1_0',
  'type1_1',
  'type1_2',
  'type1_3',
  'type1_4',
  'type1_5',
  'type1_6',
  'build',
  'dailychallenge',
  'task',
  'plot_config',
  'plot1',
  'plot2',
  'plot3',
  'plot4',
  'store',
] as const;
export type jsonName = (typeof JSON_NAMES)[number];

/** A level in a list. Its BaseID is negative. */
export interface LevelRow {
  readonly id: number;
  readonly BaseID: number;
  readonly Name?: string;
}

export interface LevelRecord {
  readonly BaseID: number;
  readonly Name: string;
  /** The mode that it belongs to: a key of `type_config`. */
  readonly levelType: number;
  /** 1 text tips, 3 tips that the level plays itself, others a picture. */
  readonly TipsType: number;
  /** Seconds; 0 for no countdown. */
  readonly TimerNum: number;
}

/** `Lead` is what the story tells before the level. */
type PlotRow = LevelRow & { readonly Lead?: string };

/** The fields in a row of each table. */
export interface Rows {
  type_config: {
    readonly Name: string;
    readonly shortName: string;
    readonly levelType: number;
    readonly order: number;
  };
  level_config: LevelRecord;
  /** What the player takes home from a level, by its BaseID. */
  level_end: { readonly PassText: string };
  build: {
    /** Passed levels until it can be built. */
    readonly unlock: number;
    readonly goalitem: string;
    /** The speaker and the words when it is new, and for how many seconds. */
    readonly aperson: string;
    readonly atext: string;
    readonly atime: number;
  };
  dailychallenge: { readonly BaseID: number };
  task: {
    readonly TaskType: number;
    readonly Target: number;
    readonly Desc: string;
    /** 1 coins, 2 free tips. */
    readonly RewardType: number;
    readonly RewardNum: number;
  };
  /** How a story begins and ends; one that is still being made has an excuse instead. */
  plot_config: {
    readonly Name: string;
    readonly plotType: number;
    readonly Opening?: string;
    readonly Ending?: string;
    readonly Waiting?: string;
  };
  plot1: PlotRow;
  plot2: PlotRow;
  plot3: PlotRow;
  plot4: PlotRow;
  store: { readonly Name: string; readonly Price: number; readonly Heart: number };
}
export type RowOf<Name extends string> = Name extends keyof Rows ? Rows[Name] : LevelRow;

/** Records by number, from 1 without gaps. */
export type Table<Row> = Readonly<Record<string, Row>>;
