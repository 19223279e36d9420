// The game's configuration tables, from what the levels say of themselves and the order of the main line.

import { challengesOf } from './challenges.ts';
import { type LevelType, MODES } from './kinds.ts';
import type { LevelScene } from './kit/scene.ts';
import { mainLine } from './line.ts';
import { areBeingRead, outlines } from './outlines.ts';
import { CHAPTERS, sectionTables } from './stories.ts';
import { homeTables } from './tables/home.ts';
import { tasksFor } from './tables/tasks.ts';
import { variantsOf } from './variants.ts';

export { MODES };

type Row = Readonly<Record<string, unknown>>;
type Table = Readonly<Record<string, Row>>;
type Tables = Readonly<Record<string, Table>>;

const modeOf = (type: LevelType) =>
  Object.keys(MODES).find(mode => MODES[Number(mode) as keyof typeof MODES].shortName === type)!;

/** Records are numbered "1", "2" … */
const numbered = (rows: readonly Row[]) => Object.fromEntries(rows.map((row, i) => [`${i + 1}`, row])) as Table;
const listOf = (levels: readonly LevelScene[]) => numbered(levels.map(({ id }, i) => ({ id: i + 1, BaseID: -id })));

const PICTURE_TIPS = 2;
/** Masters play against the clock, whatever the fun is: three videos open more than three levels. */
const MASTERS = '6';

const CLOSING = /^(?:win|won|end|last)(?:_?\d+)?$/;
/** So many characters fit into one line there. */
const LINE_OF_POPUP = 11;

/** A longer text breaks at the comma nearest to its middle. */
function inLines(text: string): string {
  const ends = [...text.matchAll(/，/g)].map(({ index }) => index + 1);
  const [end] = ends.sort((a, b) => Math.abs(a - text.length / 2) - Math.abs(b - text.length / 2));
  return text.length > LINE_OF_POPUP && end ? `${text.slice(0, end)}\n${text.slice(end)}` : text;
}

/** The end of the joke, for the player to take home. */
function lastWords({ lines, closes }: LevelScene): string {
  const name = closes ?? Object.keys(lines).findLast(name => CLOSING.test(name));
  const last = name && lines[name]?.text;
  return last ? `「${inLines(last)}」` : '';
}

async function makeTables(): Promise<Tables> {
  const levels = await outlines();
  const main = mainLine(levels);
  const records = levels.map(level => ({
    BaseID: -level.id,
    Name: level.name,
    levelType: Number(modeOf(level.levelType ?? '动脑')),
    TipsType: level.tip ? PICTURE_TIPS : (level.TipsType ?? 1),
    TimerNum: level.TimerNum ?? 0,
  }));
  const ends = levels.map(level => [-level.id, { PassText: level.PassText ?? lastWords(level) }] as const);
  const modes = Object.entries(MODES).map(([mode, row]) => [
    mode,
    { ...row, levelType: Number(mode), order: Number(mode) },
  ]);
  const lists = Object.keys(MODES).map(mode => {
    const hasOwn = ({ levelType = '动脑', TimerNum = 0 }: LevelScene) =>
      modeOf(levelType) === mode || (mode === MASTERS && TimerNum > 0);
    const own = main.filter(hasOwn);
    return [`type${mode}`, listOf(mode === '1' ? main : own)];
  });
  return {
    level_config: numbered(records),
    ...(!areBeingRead() && { level_end: Object.fromEntries(ends) as Table }), // asked for again at the next win
    type_config: Object.fromEntries(modes) as Table,
    all: listOf([...main, ...levels.filter(level => !main.includes(level))]),
    plot_config: numbered(CHAPTERS),
    ...Object.fromEntries(sectionTables(levels).map(([name, rows]) => [name, numbered(rows)])),
    dailychallenge: listOf(challengesOf(main)),
    ...Object.fromEntries(lists),
    ...Object.fromEntries(variantsOf(main).map((line, i) => [`type1_${i}`, listOf(line)])),
    ...homeTables(main.length),
    task: numbered(tasksFor(main.length)),
  };
}

let made: Promise<Tables> | undefined;
/** From what could be told of the levels before they were read. */
let isSketch = false;

export function tables(): Promise<Tables> {
  if (isSketch && !areBeingRead()) made = undefined;
  isSketch = areBeingRead();
  made ??= makeTables();
  return made;
}
