import { tween } from '../../../engine/tween.ts';
import { missed } from '../../stagecraft/tipWords.ts';
import { anyWay } from '../../stagecraft/uses.ts';
import type { eavesdrop } from './eavesdrop.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The step that puts the cat out. */
const CAT = 1;
/** The step that locks the door: until then somebody may open it. */
const LOCK = 2;

/**
 * Somebody wants to phone in peace, and somebody else may listen anywhere. Each step closes one hiding place; whoever phones
 * too early says "call" and meets her in the first that is still open: "mama3" says "found3", and the phone is gone.
 */
export class EavesdropLevelBase extends RegisterEventLevelBase<ReturnType<typeof eavesdrop>> {
  protected override readonly talkLocks = false;
  /** The last step: the phone, given to whoever wants to talk. */
  protected readonly call = { id: 11 } as const;

  protected override readonly boxes = {
    /** A locked door opens for the cat alone, and is locked again behind it. */
    door_close: {
      doubleTap: 'door',
      when: () => !(this.completed.has(CAT) && this.completed.has(LOCK)),
      brings: ['door_box'],
      does: () => this.hide('suo'),
    },
    mao: {
      id: CAT,
      onto: 'door_box',
      behind: ['door_close'],
      brings: ['door_close'],
      does: () => this.#lockAgain(),
    },
    suo_s: { id: 2, onto: 'door_box', brings: ['suo'], does: () => this.show('door_close') },
    chuanglian_open: anyWay('left', { id: 3, past: 8, brings: ['chuanglian_close'] as const }),
    chazuo_box: { id: 4, swipe: 'down', past: 8, hides: ['diannao'] },
    shu_s: { id: 5, onto: 'jiankong', brings: ['shu'] },
    wawa: { id: 6, onto: 'lajitong', brings: ['xiong'] },
    chuizi: { id: 7, onto: 'flower', does: () => this.#smash() },
    chouti_box: { swipe: 'down', past: 8, brings: ['chouti', 'jiaobu'] },
    jiaobu: { id: 8, onto: 'xinglixiang', brings: ['fengtiao'] },
    beizi1: { id: 9, doubleTap: 'quilt', brings: ['beizi2'] },
    siwa: { id: 10, onto: 'tongfeng', brings: ['wazi'] },
    phone: { id: 11, onto: 'nv_box' },
  } as const;

  #lockAgain() {
    if (this.completed.has(LOCK)) this.show('suo');
  }

  #smash() {
    this.playSound('hammer');
    this.hide('flower');
    this.show('huapen_sui');
  }

  protected override missingFor(use: { readonly id?: number }) {
    const open = this.rows.filter(row => Number(row.id) !== this.call.id && !this.completed.has(Number(row.id)));
    return use.id === this.call.id ? open.map(({ id }) => Number(id)) : [];
  }

  protected override async winAnim() {
    this.playAnimation('nv', 'talks');
    await super.winAnim();
  }

  protected override async takeStep(id: number): Promise<void> {
    const open = this.rows.find(row => Number(row.id) !== this.call.id && !this.completed.has(Number(row.id)));
    if (id !== this.call.id || !open) return super.takeStep(id);
    this.state = 'over';
    await this.mistake(missed(open.tips), async () => {
      this.playAnimation('nv', 'talks');
      await this.tell('call');
      await this.#popUp(Number(open.id));
    });
  }

  /** She comes out of her hiding place, has her say, and stays. */
  async #popUp(id: number): Promise<void> {
    const who = this.at(`mama${id}` as 'mama1');
    const { scaleX: scale } = who;
    if (id === LOCK) this.hide('door_close');
    if (id === CAT) this.hide('mao'); // that was she
    this.follow(`found${id}`); // what she hides in opens first
    who.active = true;
    this.playAnimation('nv', 'caught');
    await tween(who)
      .set({ scale: scale * 0.4 })
      .to(0.2, { scale: scale * 1.1 })
      .to(0.1, { scale })
      .start()
      .done();
    await this.tell(`found${id}`);
  }
}
