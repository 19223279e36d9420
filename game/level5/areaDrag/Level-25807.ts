import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-25807.scene.ts';

const [TOURNAMENT, HOME, WASTE, GIRLFRIEND, GONE, BOYFRIEND, TAKEN] = [5, 6, 7, 10, 11, 15, 16];
const JOBS = [17, 18, 19];
const MORE = [6, 7, 8] as const;

/** His money makes him a champion, and hers is for the daughter. Whoever comes for the money takes all of it. */
export default class Level25807 extends PropBoxLevelBase<typeof scene> {
  protected override async startGame(): Promise<void> {
    await this.tell('start', 'start2');
    await this.changeScene(() => this.#share(), 1, this.table.lines?.split?.text);
    this.state = 'waitTouch';
    this.tell('budget');
  }
  #share(): void {
    this.show('gold', 'gold2');
    this.follow('split');
  }

  /** Whoever is talked about is there first, and she speaks of a job when she comes back from it with the money. */
  protected override async react(id: number): Promise<void> {
    if (id === GIRLFRIEND) await this.#comeIn('xs', 290);
    if (id === BOYFRIEND) await this.#comeIn('ny', 5);
    if (JOBS.includes(id)) {
      const { x } = this.at('mama');
      await this.glide('mama', { x: x - 300 }, 0.25);
      await this.glide('mama', { x }, 0.25);
      this.show(`gold_${MORE[JOBS.indexOf(id)]!}`);
    }
    await super.react(id);
  }

  protected override async updateRoleState(): Promise<void> {
    const id = this._curPropId;
    if (id === WASTE && !this.isDone(TOURNAMENT)) {
      this.tellMistake(this.row(id)!.errorTips!);
      await this.tell('spoilt', 'spoilt2');
    }
    if (id === TOURNAMENT) await this.#winCup();
    if (id === GONE) {
      this.hide('gold2');
      await this.glide('xs', { x: 600 }, 0.4);
    }
    if (id === TAKEN || (JOBS.includes(id) && this.isDone(BOYFRIEND))) this.hide(...this.partsOf('gold'));
  }
  /** She sits in the chair that stood before everybody. */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'win3') this.setShown('new_4', false);
  }
  async #comeIn(who: 'xs' | 'ny', x: number): Promise<void> {
    this.show(who);
    await this.glide(who, { x }, 0.4);
  }
  async #winCup(): Promise<void> {
    await this.glide('baba', { x: 700 }, 0.5);
    this.hide('baba');
    this.show('guanjun');
    await this.glide('guanjun', { x: 160 }, 0.5);
    for (const i of MORE) this.show(`gold2_${i}`);
    await this.tell('champion');
  }

  /** She can earn more with each of her jobs. */
  get #isHersGone(): boolean {
    return this.isDone(...JOBS) && this.partsOf('gold').every(note => !this.at(note).active);
  }
  get #isHisGone(): boolean {
    return !this.isDone(TOURNAMENT) && this.partsOf('gold2').every(note => !this.at(note).active);
  }
  protected override get isLostInTheEnd(): boolean {
    return this.#isHersGone && (this.#isHisGone || this.isDone(GONE));
  }
  protected override isFinish(): boolean {
    return this.isDone(HOME) || this.isLostInTheEnd;
  }
}
