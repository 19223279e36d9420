import { copyArray, fisherYatesShuffle, getRandomValueInArray } from '../../common/LevelUtil.ts';

/** A thing on the shelf. Three of a kind in one box are sold. */
export class Item {
  kind: string;
  /** The slot of its box, 0 to 2. */
  order = 0;
  /** Off the shelf. */
  finish = false;

  constructor(kind: string) {
    this.kind = kind;
  }
}

/** From the back to the front. Only the last one can be taken; nothing there is a free place before what lies behind. */
type Stack = (Item | null)[];

export interface ShelfBox {
  /** A hole in the shelf. It takes nothing, and every rule skips it. */
  isBlank: boolean;
  stacks: readonly [Stack, Stack, Stack];
}

/** Settings that a designer can turn. */
export interface BoardSettings {
  /** Columns and rows. */
  readonly map: { readonly x: number; readonly y: number };
  readonly typeTotal: number;
  /** How many triples there are. */
  readonly blockTotal: number;
  /** Free places before other things, where there are more things than places. */
  readonly emptyBoxTotal: number;
  /** How many triples can be taken at once at the start. */
  readonly pairedTotal: number;
  /** Holes, as "[column,row]-[column,row]", counted from 1. */
  readonly blankBoxConfig: string;
}

const topOf = (stack: Stack): Item | undefined => stack.at(-1) ?? undefined;
const emptyBox = (): ShelfBox => ({ isBlank: false, stacks: [[], [], []] });
const slotOf = (box: ShelfBox, slot: number): Stack => box.stacks[slot as 0 | 1 | 2];

/** The shelf without its pictures. */
export class ShelfBoard {
  /** Row by row, the first row at the top. */
  readonly boxes: ShelfBox[];

  /** `kinds` are all that there are; the board takes as many as it needs. */
  constructor(kinds: readonly string[], settings: BoardSettings) {
    const { map, blankBoxConfig, emptyBoxTotal } = settings;
    this.boxes = Array.from({ length: map.x * map.y }, emptyBox);
    for (const piece of blankBoxConfig ? blankBoxConfig.split('-') : []) {
      const [column, row] = JSON.parse(piece) as [number, number];
      const hole = column <= map.x ? this.boxes[column - 1 + map.x * (row - 1)] : undefined;
      if (hole) hole.isBlank = true;
    }
    const items = makeItems(kinds, settings);
    if (items.length < 3 * this.boxes.length) this.#scatter(items);
    else {
      this.#fill(items);
      for (let i = 0; i < emptyBoxTotal; i++) this.#openPlace();
    }
  }

  get open(): readonly ShelfBox[] {
    return this.boxes.filter(box => !box.isBlank);
  }
  get items(): Item[] {
    return this.open.flatMap(box => box.stacks.flatMap(stack => stack.filter(item => item !== null)));
  }
  get tops(): Item[] {
    return this.open.flatMap(topsOf);
  }
  get freePlaces(): number {
    return this.open.length * 3 - this.tops.length;
  }

  /** Nothing can be sold, and there is too little room to get at what stands behind. */
  get isStuck(): boolean {
    const { tops } = this;
    const hasTriple = tops.some(item => tops.filter(({ kind }) => kind === item.kind).length >= 3);
    return this.freePlaces < 3 && tops.length < this.items.length && !hasTriple;
  }

  boxOf(item: Item): ShelfBox | undefined {
    return this.open.find(box => box.stacks.some(stack => stack.includes(item)));
  }

  // ---- the beginning -------------------------------------------------------------------------------

  /** There are more places than things: each has one to itself. */
  #scatter(items: readonly Item[]): void {
    const places = this.open.flatMap(box => [0, 1, 2].map(slot => ({ box, slot })));
    for (const [i, { box, slot }] of fisherYatesShuffle(places).slice(0, items.length).entries())
      put(items[i]!, box, slot);
  }

  /** Three to a box, one layer before the other. */
  #fill(items: readonly Item[]): void {
    const { open } = this;
    for (const [i, item] of items.entries()) put(item, open[Math.floor(i / 3) % open.length]!, i % 3);
  }

  /** A place that nothing has ever stood on is free already. One thing stays in front of each box, or nobody could get behind. */
  #openPlace(): void {
    const canOpen = (box: ShelfBox) => (stack: Stack) => stack.length === 0 || (topOf(stack) && topsOf(box).length > 1);
    const stacks = this.open.flatMap(box => box.stacks.filter(canOpen(box)));
    const stack = getRandomValueInArray(stacks);
    if (stack && stack.length > 0) stack.push(null);
  }

  /** The first hole becomes a box with nothing in it. */
  openSpareBox(): ShelfBox | undefined {
    const hole = this.boxes.find(box => box.isBlank);
    if (hole) hole.isBlank = false;
    return hole;
  }

  // ---- play ----------------------------------------------------------------------------------------

  /** The place for something dropped there: that slot, or the first free one of the box. */
  placeIn(box: ShelfBox, slot: number): number | undefined {
    if (box.isBlank) return undefined;
    const free = [slot, 0, 1, 2].find(one => !topOf(slotOf(box, one)));
    return free;
  }

  move(item: Item, box: ShelfBox, slot: number): void {
    const source = this.boxOf(item)!;
    takeTop(slotOf(source, item.order));
    const stack = slotOf(box, slot);
    stack.pop(); // the free place
    put(item, box, slot);
    bringForward(source);
  }

  /** Three of a kind at the front of a box. What stood behind them can be taken now. */
  eliminate(box: ShelfBox): readonly Item[] {
    const [first, ...others] = topsOf(box);
    if (box.isBlank || others.length < 2 || others.some(item => item.kind !== first!.kind)) return [];
    const sold = box.stacks.map(stack => stack.pop()!);
    for (const item of sold) item.finish = true;
    return sold;
  }

  // ---- help ----------------------------------------------------------------------------------------

  /** Lets so many triples come to the front, by exchanging things with others that lie further back. */
  pairTops(wanted: number): void {
    const fronts = this.tops;
    for (const item of copyArray(fronts)) {
      const equal = fronts.filter(({ kind }) => kind === item.kind).slice(0, 3);
      if (equal.length < 3) continue;
      for (const one of equal) fronts.splice(fronts.indexOf(one), 1);
      wanted--;
    }
    for (; wanted > 0 && fronts.length > 0; wanted--) {
      const { kind } = getRandomValueInArray(fronts);
      const same = fronts.filter(item => item.kind === kind);
      for (const one of same) fronts.splice(fronts.indexOf(one), 1);
      const tops = new Set(this.tops);
      const buried = this.items.filter(item => item.kind === kind && !tops.has(item));
      const missing = 3 - same.length;
      if (buried.length < missing || fronts.length < missing) continue;
      for (const back of fisherYatesShuffle(buried).slice(0, missing)) {
        const front = getRandomValueInArray(fronts);
        fronts.splice(fronts.indexOf(front), 1);
        exchange(front, back);
      }
    }
  }

  /** Everything changes places, and four triples come to the front. */
  shuffle(): void {
    const items = this.items;
    const moved = new Set<Item>();
    const draw = () => {
      const item = getRandomValueInArray(items);
      if (moved.has(item)) return undefined;
      moved.add(item);
      return item;
    };
    for (let tries = items.length; tries > 0; tries--) {
      const one = draw();
      const other = one && draw();
      if (other) exchange(one, other);
    }
    this.pairTops(4);
  }

  /** Takes three of a kind away, one of them from the front and the others from wherever they are. */
  removeTriple(): readonly Item[] {
    const first = getRandomValueInArray(this.tops);
    if (!first) return [];
    const others = fisherYatesShuffle(this.items.filter(item => item !== first && item.kind === first.kind)).slice(
      0,
      2,
    );
    const gone = [first, ...others];
    const boxes = gone.map(item => this.boxOf(item)!);
    for (const [i, item] of gone.entries()) {
      const stack = slotOf(boxes[i]!, item.order);
      if (topOf(stack) === item) stack.splice(-1, 1, null);
      else stack.splice(stack.indexOf(item), 1);
      item.finish = true;
    }
    for (const box of boxes) bringForward(box);
    return gone;
  }
}

const topsOf = ({ stacks }: ShelfBox): Item[] => stacks.flatMap(stack => topOf(stack) ?? []);

function put(item: Item, box: ShelfBox, slot: number): void {
  item.order = slot;
  slotOf(box, slot).push(item);
}

/** Things behind stay hidden until the whole front of the box is free. */
function takeTop(stack: Stack): void {
  stack.pop();
  if (stack.length > 0) stack.push(null);
}

function bringForward(box: ShelfBox): void {
  if (topsOf(box).length === 0) for (const stack of box.stacks) stack.pop();
}

const exchange = (one: Item, other: Item) => {
  [one.kind, other.kind] = [other.kind, one.kind];
};

/** The kinds take turns, so that none has more than one triple more than another. */
function makeItems(kinds: readonly string[], { typeTotal, blockTotal }: BoardSettings): Item[] {
  const chosen = fisherYatesShuffle(copyArray(kinds)).slice(0, typeTotal);
  const triples: string[] = [];
  while (triples.length < blockTotal) triples.push(...fisherYatesShuffle(copyArray(chosen)));
  return fisherYatesShuffle(triples.slice(0, blockTotal).flatMap(kind => [kind, kind, kind].map(one => new Item(one))));
}
