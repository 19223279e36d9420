import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, SlotsOf } from '../../common/scene.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-31190.scene.ts';
import { type EventTable, RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Name = NodeName<typeof scene>;
type Slot = SlotsOf<typeof scene, 'mainRoleSp'>;
interface Effect {
  readonly shows?: readonly Slot[];
  readonly hides?: readonly Slot[];
}

const ITEM = /^item(\d+)$/;
/** Above all others but the one in the hand. */
const ON_TOP = 50;
const PLATE = { fades: 0.2, holds: 2.6 } as const;

/** Headband, shower and clip go to her hair, all else into her face. */
const FOR_HAIR = [1, 2, 14];

/** Changes of her face with each step, and a second later. */
const EFFECTS: readonly (readonly [now: Effect, later?: Effect])[] = [
  [{ shows: ['fagu', 'lian_pang'] }],
  [{ shows: ['shuize'], hides: ['huichen'] }],
  [{ hides: ['shuize'] }],
  [{ shows: ['mianmo'] }, { hides: ['mianmo'], shows: ['mianmoguangze'] }],
  [{ hides: ['queban'], shows: ['baidian'] }],
  [{ shows: ['meitong', 'meitong2'] }],
  [
    { shows: ['shouliantie'] },
    { hides: ['shouliantie', 'lian_pang', 'mianmoguangze'], shows: ['lian_huang', 'mianmoguangze_shou'] },
  ],
  [{ hides: ['lian_huang'], shows: ['lian_bai'] }],
  [{ hides: ['baidian'] }],
  [{ shows: ['yanying'] }],
  [{ hides: ['meitong', 'meitong2'], shows: ['jiajiemao'] }],
  [{ shows: ['kouhong'] }],
  [{ shows: ['saihong', 'saihong2'] }],
  [{ shows: ['zhibanjia'] }, { hides: ['zhibanjia', 'fagu', 'toufa'], shows: ['toufa2'] }],
];

/** Fourteen things, in the order in which the video calls for them. What is dropped beside her face stays there. */
export default class Level31190 extends RegisterEventLevelBase<typeof scene> {
  declare protected readonly table: EventTable & { readonly names: readonly string[] };
  protected override readonly talkLocks = false;

  /** The thing whose name is shown. */
  protected shownItem: Node | undefined;

  get #next() {
    return this.completed.size + 1;
  }

  /** The video waits with its question until the right thing comes. */
  protected override get question() {
    return `hint_${this.#next}`;
  }

  protected override boxOf(node: Node): Handling<Name> {
    const id = Number(ITEM.exec(node.name)?.[1]);
    return id ? { id, onto: 'area_role' } : super.boxOf(node);
  }
  protected override allows(use: Use<Name>) {
    return super.allows(use) && use.id === this.#next;
  }
  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) > this.#next ? [this.#next] : [];
  }

  /** Touching a thing tells what it is. */
  protected override addTouchEvent(box: Node) {
    super.addTouchEvent(box);
    if (ITEM.test(box.name)) box.on('touchStart', () => this.showPropTalk(box), this);
  }
  protected showPropTalk(item: Node) {
    const plate = this.at('nodePropTalk');
    const names = this.table.names;
    plate.child('txt')!.get(Label)!.text = names[Number(ITEM.exec(item.name)![1]) - 1]!;
    this.shownItem = item;
    Object.assign(plate, { active: true, opacity: 0 });
    plate.stopTweens();
    tween(plate).to(PLATE.fades, { opacity: 255 }).wait(PLATE.holds).to(PLATE.fades, { opacity: 0 }).start();
  }

  /** The plate goes along, and hangs on nothing: it would be a part of what is dropped. */
  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    const item = this.shownItem;
    if (item) this.at('nodePropTalk').position = { x: item.x, y: item.y + item.height / 2 + 20 };
  }

  /** Things that are not called for yet go back, and cost a try. */
  protected override back(box: Node) {
    if (ITEM.test(box.name) && !isOn(box, this.at('area_role'))) this.leaveThere(box);
    else super.back(box);
    this.#uncover();
  }
  /** The next thing lies above all that was dropped on it. */
  #uncover() {
    const next = this.dict.get(`item${this.#next}`);
    if (next) next.zIndex = ON_TOP;
  }
  protected override tellEarly() {
    this.saveDeed();
    this.missed(this.nextOf('wrong'), this.#next);
  }

  protected override takeStep(id: number): Promise<void> {
    this.partAnim(id);
    const step = super.takeStep(id);
    this.#uncover();
    return step;
  }
  /** It is rubbed in, and then she looks different. */
  protected async partAnim(step: number) {
    const [now, later] = EFFECTS[step - 1]!;
    this.hide('nodePropTalk');
    const item = this.named('items').add(copy(this.named(`item${step}`)));
    const { x, y } = this.at('area_role').position;
    Object.assign(item, { active: true, x, y: FOR_HAIR.includes(step) ? y + 130 : y });
    await tween(item)
      .to(0.15, { x: x - 60 })
      .to(0.3, { x: x + 60 })
      .to(0.15, { x })
      .start()
      .done();
    item.destroy();
    this.change('mainRoleSp', now);
    if (!later) return;
    await this.wait(1);
    this.change('mainRoleSp', later);
    // The next thing may have been quicker: what it has taken away stays away.
    for (const [{ hides = [] }] of EFFECTS.slice(step, this.completed.size)) this.change('mainRoleSp', { hides });
  }
}
