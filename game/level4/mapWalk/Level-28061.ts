import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28061.scene.ts';
import { MapWalkLevelBase } from './MapWalkLevelBase.ts';

const WASHING = 1;
/** From where she stands to the toilet. */
const SEAT = -275;
const BELT = '211';
const UNDERWEAR = ['yujin', 'qiuku', 'beixin'];
const LAMP = 1;
const SPARKLE_SECONDS = 1.5;
/** Where her bed stood in the way. */
const BEHIND = ['deng', 'chuang', 'beizi', 'po1', 'po2', 'po3'];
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
    doubleClick601: [
      {
        id: 10,
        stays: true,
        when: () => !this.completed.has(10),
        brings: BROKEN.map(i => `move602${i}`),
        does: () => this.#openOrShut(),
      },
      { stays: true, when: () => this.completed.has(10), does: () => this.#openOrShut() },
    ],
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
    this.hide('shuichuang' as never);
    this.show(...(BEHIND as never[]));
    this.addBox(this.named('moveRole'));
  }

  /** At first she goes to the things, and not they to her. Later the first thing of each list has a deed of its own in the tip. */
  protected override wayTo(tip: TipId): WayTo | undefined {
    const way = super.wayTo(tip);
    const isPlace = this.curStep === WASHING && way?.gesture === 'carry';
    if (isPlace) return { thing: this.named('moveRole'), gesture: 'carry', onto: way.thing };
    const first = this.rightList[this.curStep - 1]?.[0];
    const hasFirst = first !== undefined && this.isUsed(first);
    return way && hasFirst ? { ...way, done: way.onto === this.named('box') ? 2 : 1 } : way;
  }

  /** The belt takes in all that she has on under her clothes. */
  protected override use(item: Node): void {
    super.use(item);
    if (item.name !== BELT) return;
    const wide = UNDERWEAR.filter(slot => this.figure('nv').slotAlpha(slot) > 0);
    this.change('nv', { hides: wide, shows: wide.map(slot => `${slot}_shou`) } as never);
  }

  async #sits(): Promise<void> {
    await this.wait(0.3); // she flies home first
    const her = this.named('moveRole');
    const { x } = her;
    her.x = x + SEAT;
    this.playAnimation('nv', 'zuo' as never);
    await this.wait(1.2);
    her.x = x;
    this.playAnimation('nv', 'at_2' as never);
    this.change('nv', { hides: ['ji'] } as never);
  }

  #uses(place: 'matong' | 'yugang'): Promise<void> | void {
    this.setShown('talk', false);
    this.spent.add(this.named(place));
    this.checkTipsDelete();
    if (place === 'matong') return this.#sits();
    return this.happens([
      { used: [], does: 'bath', hides: ['hui', 'ji', 'clothes'], shows: ['yujin', 'qiuku', 'beixin'] },
    ] as never);
  }

  /** It sparkles for a moment, and the lamp is lit from then on. */
  #mends(thing: number): void {
    this.spent.add(this.named(`area602${thing}`));
    const mended = `xin${thing}` as never;
    this.show(mended);
    if (thing !== LAMP) this.after(SPARKLE_SECONDS, () => this.hide(mended));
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
      does: () => this.#mends(thing),
      says: `po${thing}`,
    };
  }

  async #opens(): Promise<void> {
    this.hasOpened = true;
    if (!this.completed.has(11) || !this.completed.has(12)) await this.wrong(13);
  }

  /** The cabinet, as often as the player likes. */
  #openOrShut(): void {
    this.spent.delete(this.named('doubleClick601'));
    const isOpen = this.named('guikai').active;
    this.setShown('gui', isOpen);
    this.setShown('guikai', !isOpen);
  }

  /** While she washes, nothing lies on the shelf: only its button is there, below the bathtub. */
  #clearShelf(isClear: boolean): void {
    this.named('itemList').get(Sprite)!.enabled = !isClear;
    this.named('clickItem').y = isClear ? -90 : 60;
  }

  protected override async finishCurStep(save = true): Promise<void> {
    if (!this.isHome) {
      this.#clearShelf(this.curStep + 1 === WASHING);
      return super.finishCurStep(save);
    }
    if (this.hasOpened) return this.finish();
    this.state = 'waitTouch';
  }

  protected override get wish(): string {
    const isTidy = this.completed.has(11) && this.completed.has(12);
    return isTidy ? 'ready' : this.isHome ? '6' : super.wish;
  }
  /** There is still the door of her flat. */
  protected override get isComplete(): boolean {
    return this.hasOpened;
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
    await this.tell('10003');
    this.playAnimation('nan', 'at_lose2');
    await this.glide('nan', { x: -620 }, 1);
    await this.tell('lose2');
    await this.wait(2);
  }
  #letIn(): void {
    this.hide('menguan' as never);
    this.show('menkai');
  }
}
