import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-28389.scene.ts';

const KNOCKS = 3;
const BESIDE_HIM = 150;
const WIDTH_OF_FRIDGE = 160;

/** He makes four doors and windows safe, and each time the visitor tries to come in. */
export default class Level28389 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    nan1: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan2: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan3: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan4: { tap: 30, stays: true, does: () => void this.tell('talk') },
    barBox: { id: 11, onto: 'door1Box', brings: ['bar'] },
    paperBox: { id: 12, onto: 'window1Box', brings: ['paper'] },
    lineBox: { id: 21, swipe: 'down', stays: true, brings: ['line'] },
    brickBox: { id: 22, onto: 'door2Box', brings: ['brick'] },
    switchBox: { id: 23, hold: 1, brings: ['off', 'dark'] },
    refrigeratorBox: {
      id: 31,
      swipe: 'right',
      stays: true,
      does: () => this.glide('refrigeratorBox', { x: this.at('refrigeratorBox').x + WIDTH_OF_FRIDGE }, 0.3),
    },
    clothBox: { id: 32, onto: 'glassBox', brings: ['cloth'] },
    broomBox: { id: 33, onto: 'glassBox' },
    drawerBox: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('clewBox').active,
      brings: ['clewBox'],
      does: () => void this.tell('drawer'),
    },
    clewBox: { id: 41, onto: 'window4Box', brings: ['curtain'] },
    plankBox: { id: 42, onto: 'door4Box', brings: ['plank'] },
    axeBox: { id: 43, onto: 'door4Box' },
  } as const;

  /** He knocks and pushes, and either gives up or comes in. */
  protected async pursue(isSafe: boolean) {
    const [door, host] = [`door${this.curStep}Box`, `nan${this.curStep}`] as ['door1Box', 'nan1'];
    this.playAnimation(host, 'hides');
    const { x } = this.at(door);
    for (let i = 0; i < KNOCKS; i++) {
      this.playLevelSound('knock');
      await this.glide(door, { x: x - 8 }, 0.1);
      await this.glide(door, { x }, 0.1);
      await this.wait(0.15);
    }
    if (isSafe) {
      await this.tellFor(`safe${this.curStep}`);
      this.playAnimation(host, 'relieved');
      return this.wait(0.5);
    }
    this.hide(door);
    this.show(`open${this.curStep}` as 'open1', 'bigSk');
    await this.glide('bigSk', { x: BESIDE_HIM }, 0.8);
    this.playAnimation('bigSk', 'found');
    this.playAnimation(host, 'caught', false);
  }

  protected override async winAnim() {
    this.state = 'over';
    await this.tell('10002');
    this.playAnimation('nan4', 'remembers');
    await this.tell('10002_2');
    this.suc();
  }
}
