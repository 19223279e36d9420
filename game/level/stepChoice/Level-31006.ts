import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { PUSH } from '../../stagecraft/gestures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-31006.scene.ts';

const EDGE = 420;
const DEEP = 3;
/** So high above her feet she is aimed at, and so far from the till she falls. */
const [CHEST, FALLS_AT] = [180, -60];
const RAY = 100;
const girls = ['nv1Box', 'nv2Box', 'nv3Box'] as const;
/** Where she can hide in each scene, and what is seen of her there. */
const PLACES = [
  { bambooBasket: 'basketPeep', treeBox: 'treePeep', umbrellaBox: 'umbrellaPeep' },
  { ground: 'groundPeep', benchBox: 'benchPeep', bushBox: 'bushPeep' },
  { melonsBox: 'melonsPeep', hayBox: 'hayPeep', barrelBox: 'barrelPeep' },
] as const;
type Places = (typeof PLACES)[number];
type Place = Places extends infer P ? (P extends Places ? keyof P : never) : never;
type Peep = Places extends infer P ? (P extends Places ? P[keyof P] : never) : never;
/** Her hats in these places. */
const HATS: { readonly [place in Place]?: 'cabbage' | 'melon6' | 'hay2' } = {
  bambooBasket: 'cabbage',
  melonsBox: 'melon6',
  hayBox: 'hay2',
};
const RIGHT: readonly Place[] = ['bambooBasket', 'ground', 'melonsBox', 'hayBox'];

/** She hides among vegetables, below the ground, and as hay or a melon, but not as both. A till looks for her with its laser. */
export default class Level31006 extends EscapeLevelBase<typeof scene> {
  dug = 0;
  /** Where she has been hidden well in this scene. */
  safePlaces: Place[] = [];

  protected override readonly boxes = {
    nv1Box: this.#goesTo(1),
    basketPeep: this.#goesTo(1),
    treePeep: this.#goesTo(1),
    umbrellaPeep: this.#goesTo(1),
    nv2Box: this.#goesTo(2),
    groundPeep: this.#goesTo(2),
    deepPeep: this.#goesTo(2),
    benchPeep: this.#goesTo(2),
    bushPeep: this.#goesTo(2),
    nv3Box: this.#goesTo(3),
    melonsPeep: this.#goesTo(3),
    hayPeep: this.#goesTo(3),
    barrelPeep: this.#goesTo(3),
    shovelBox: {
      onto: 'ground',
      stays: true,
      when: () => this.dug < DEEP && !this.at('groundPeep').active,
      does: () => this.dig(),
    },
  } as const;

  #goesTo(step: 1 | 2 | 3) {
    const places = Object.keys(PLACES[step - 1]!) as Place[];
    const isFree = (place: Place) => place !== 'ground' || this.dug > 0;
    return {
      lifted: () => void (this.#stood = this.#her.worldMiddle),
      uses: places.map(place => ({
        onto: place,
        beyond: PUSH,
        stays: true as const,
        when: () => isFree(place) && this.#comesTo(place),
        does: () => this.hideIn(place),
      })),
    };
  }
  #stood: Fleeting<Point> = { x: 0, y: 0 };
  /** She stands close beside some places, and may be on her way to another one. */
  #comesTo(place: Place): boolean {
    const { worldMiddle } = this.at(place);
    return distance(this.#her.worldMiddle, worldMiddle) < distance(this.#stood, worldMiddle);
  }
  get #her(): Node {
    return [girls[this.curStep - 1]!, ...this.#peeps].map(name => this.at(name)).find(({ active }) => active)!;
  }
  get #peeps(): readonly Peep[] {
    return Object.values(PLACES[this.curStep - 1]!) as Peep[];
  }
  /** She is nowhere to be seen, and all that can be carried of her lies where it belongs. */
  #vanish() {
    const forms = [girls[this.curStep - 1]!, ...this.#peeps, ...(this.curStep === 2 ? (['deepPeep'] as const) : [])];
    this.putBack(...forms);
    this.hide(...forms);
    this.hide('cabbage', 'melon6', 'hay2');
  }

  protected override get spoilt() {
    return this.safePlaces.length > 1 ? '两个地方都躲过了' : undefined;
  }

  /** She goes where nobody finds her, and into the ground only when it is deep enough. */
  protected override wayTo(): WayTo {
    const isDug = this.curStep !== 2 || this.dug === DEEP;
    const shallow = this.at('groundPeep');
    if (!isDug && !shallow.active)
      return { thing: this.at('shovelBox'), gesture: 'carry', onto: this.at('ground'), before: 1 };
    const place = isDug ? RIGHT[this.curStep - 1]! : 'benchBox';
    return { thing: this.#her, gesture: 'carry', onto: this.at(place) };
  }

  /** She lies where it has to be dug deeper. */
  protected override get extraTip() {
    const isInTheWay = this.at('groundPeep').live && this.dug < DEEP;
    return isInTheWay ? { ...this.wayTo(), tip: '坑太浅，拖动女孩到长椅' } : super.extraTip;
  }

  protected dig() {
    this.dug++;
    this.putBack('shovelBox');
    this.hide('mark', 'hole1', 'hole2');
    this.show(`hole${this.dug}` as 'hole1');
    if (this.dug === DEEP) this.hide('shovelBox');
    this.tell(this.dug === 1 ? 'dig' : `dig_${this.dug}`);
  }

  protected hideIn(place: Place) {
    const isShallow = place === 'ground' && this.dug < DEEP;
    this.#vanish();
    const peeps = PLACES[this.curStep - 1] as { readonly [place in Place]?: Peep };
    const form = place === 'ground' && !isShallow ? 'deepPeep' : peeps[place]!;
    this.show(form);
    const hat = HATS[place];
    if (hat) this.show(hat);
    const isRight = RIGHT.includes(place) && !isShallow;
    if (isRight && !this.safePlaces.includes(place)) this.safePlaces.push(place);
    const id = this.curStep * 10 + 1;
    if (isRight && this.safePlaces.length === 1) this.completed.add(id);
    else this.completed.delete(id);
    this.initTips();
    this.tell(isShallow ? 'shallow' : this.safePlaces.length > 1 ? 'both' : place);
  }

  /** She stands in the open again, and the ground is whole. */
  protected override resume() {
    super.resume();
    this.#vanish();
    this.show(girls[this.curStep - 1]!);
    this.completed.delete(this.curStep * 10 + 1);
    this.safePlaces = [];
    if (this.curStep === 2) {
      this.dug = 0;
      this.hide('hole1', 'hole2', 'hole3');
      this.show('mark', 'shovelBox');
    }
    this.initTips();
  }

  /** She runs through the town, and comes into the first street. */
  protected override async initSk() {
    this.hide('excapeBtnBox');
    await this.uncover();
    await this.tell('10001', '10001_2');
    await this.runs('nv0');
    await this.showTransition(() => this.nextScene(), 0);
    this.show('excapeBtnBox');
    await this.tell('start1');
    this.state = 'waitTouch';
  }
  protected override nextScene() {
    super.nextScene();
    this.safePlaces = [];
  }
  protected async runs(girl: 'nv0' | (typeof girls)[number]) {
    this.playAnimation(girl, 'runs');
    this.playLevelSound('runs', true);
    await this.glide(girl, { x: this.at(girl).x + LEVEL_WIDTH }, 2);
    this.stopLevelSound('runs');
  }

  /** The laser goes over the whole place, and stops at her if she can be seen. Only in the open it shoots. */
  protected async pursue(isSafe: boolean) {
    const girl = girls[this.curStep - 1]!;
    const beam = this.at('laserRoot');
    beam.x = -EDGE;
    this.show('laserRoot');
    this.playLevelSound('beam');
    if (!isSafe) {
      const seen = [girl, ...this.#peeps].find(form => this.at(form).active) ?? girl;
      await this.glide('laserRoot', { x: this.at(seen).x }, 1);
      if (seen !== girl) await this.wait(0.5);
      this.hide('laserRoot');
      return seen === girl ? this.#hits(girl) : undefined;
    }
    await this.glide('laserRoot', { x: EDGE }, 1.2);
    this.hide('laserRoot');
    await this.tellFor(`safe${this.curStep}`);
    this.#vanish();
    this.show(girl);
    await this.wait(0.5);
    await this.runs(girl);
  }

  /** It takes aim, both eyes shine on her, and there she lies. */
  async #hits(girl: (typeof girls)[number]) {
    const { x, y, scale } = this.at(girl);
    const middle = { x, y: y + CHEST * scale };
    this.playAnimation(girl, 'found');
    this.show('aim');
    this.playLevelSound('aims');
    await this.glide('aim', { x: -200, y: -420 }, 0.5);
    await this.glide('aim', { x: 220 }, 0.5);
    await this.glide('aim', middle, 0.3);
    this.playLevelSound('shoots');
    for (const name of ['line1', 'line2'] as const) {
      const ray = this.at(name);
      const [dx, dy] = [middle.x - ray.x, middle.y - ray.y];
      ray.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
      ray.scaleX = Math.hypot(dx, dy) / RAY;
      this.show(name);
      await this.wait(0.2);
    }
    this.at('boom').position = middle;
    this.show('boom');
    this.hide('aim', 'line1', 'line2');
    this.#vanish();
    this.at(girl).x = Math.min(x, FALLS_AT);
    this.show(girl);
    this.playAnimation(girl, 'hit', false);
    await this.wait(0.5);
    this.hide('boom');
  }

  /** For twenty cents she comes back. */
  protected override async winAnim() {
    this.state = 'over';
    await this.tell('10002');
    await this.glide('nv3Box', { x: this.at('nv3Box').x - LEVEL_WIDTH }, 1);
    this.playAnimation('nv3Box', 'tired');
    await this.tell('10002_2');
    this.suc();
  }
}
