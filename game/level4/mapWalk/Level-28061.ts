import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28061.scene.ts';
import { MapWalkLevelBase } from './MapWalkLevelBase.ts';

const WASHING = 1;
const BROKEN = [1, 2, 3, 4, 5];
const AT_HOME = ['click604', 'doubleClick601', 'move603', ...BROKEN.map(i => `area602${i}`)] as const;

/** First she, then the flat; he only sees it when the door opens. What was wrong before is noted, and nothing brings it back. */
export default class Level28061 extends MapWalkLevelBase<typeof scene> {
  isHome = false;
  hasOpened = false;
  protected override readonly boxes = {
    DSlide1: { id: 1, stays: true, does: () => this.#getsUp() },
    moveRole: [
      {
        onto: 'matong',
        returns: true,
        when: () => this.curStep === WASHING,
        does: () => this.#uses('matong'),
        says: 'matong',
      },
      {
        onto: 'yugang',
        returns: true,
        when: () => this.curStep === WASHING,
        does: () => this.#uses('yugang'),
        says: 'yugang',
      },
    ],
    doubleClick601: { id: 10, stays: true, brings: BROKEN.map(i => `move602${i}`) },
    ...Object.fromEntries(BROKEN.map(i => [`move602${i}`, BROKEN.map(thing => this.#pays(thing))])),
    move603: { id: 12, onto: 'laji', hides: ['laji'] },
    click604: { id: 13, does: () => this.#opens() },
  } as never;

  protected override startGame(): Promise<void> {
    this.playSound('knock');
    return super.startGame();
  }

  async #getsUp(): Promise<void> {
    await this.glide('DSlide1', { y: -1000 });
    await this.nextMap();
    this.addBox(this.named('moveRole'));
  }

  /** Here she goes to the things, and not they to her. */
  protected override wayTo(tip: TipId): WayTo | undefined {
    const way = super.wayTo(tip);
    const isPlace = this.curStep === WASHING && way?.gesture === 'carry';
    return isPlace ? { thing: this.named('moveRole'), gesture: 'carry', onto: way.thing } : way;
  }

  #uses(place: 'matong' | 'yugang'): Promise<void> | void {
    this.spent.add(this.named(place));
    this.checkTipsDelete();
    if (place === 'matong') return this.change('nv', { hides: ['ji'] } as never);
    return this.happens([
      { used: [], does: 'bath', hides: ['hui', 'ji', 'clothes'], shows: ['yujin', 'qiuku'] },
    ] as never);
  }

  /** Any banknote mends any thing, once. */
  #pays(thing: number) {
    const place = `area602${thing}`;
    return {
      id: 11,
      of: BROKEN.length,
      onto: place,
      when: () => !this.isUsed(place),
      hides: [`po${thing}`],
      shows: [`xin${thing}`],
      does: () => void this.spent.add(this.named(place)),
      says: `po${thing}`,
    };
  }

  async #opens(): Promise<void> {
    this.hasOpened = true;
    if (!this.completed.has(11) || !this.completed.has(12)) await this.wrong(13);
  }

  protected override async finishCurStep(save = true): Promise<void> {
    if (!this.isHome) return super.finishCurStep(save);
    if (this.hasOpened) return this.finish();
    this.state = 'waitTouch';
  }

  protected override async finish(): Promise<void> {
    if (this.isHome) return super.finish();
    this.isHome = true;
    await this.goTo(0);
    this.show(...([...AT_HOME] as never[]));
    await this.tell('6');
    this.state = 'waitTouch';
  }

  protected override async winAnim(): Promise<void> {
    this.#letIn();
    await this.tell('10004', 'win2', 'win3');
    return this.suc(2);
  }
  protected override async loseAnim(): Promise<void> {
    this.#letIn();
    await this.tell('10003', 'lose2');
    await this.wait(2);
  }
  #letIn(): void {
    this.hide('menguan' as never);
    this.show('menkai');
  }
}
