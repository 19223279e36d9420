import { distance } from '../../../engine/geometry.ts';
import type scene from './Level-27410.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const PUPILS = [1, 2, 3, 4, 5, 6, 7] as const;
type Pupil = (typeof PUPILS)[number];
type Thing = 'bookBox' | 'shoseBox' | 'laptopBox' | 'brushBox' | 'glassBox' | 'fluteBox' | 'bottle2Box';
/** The trap of pupils who have been given wrong things twice. */
const ANGRY = 10;

/** Everybody forgives one wrong thing. Who is touched says what he misses. */
export default class Level27410 extends PartInfoLevelBase<typeof scene> {
  /** Pupils who would still forgive a wrong thing. */
  readonly patient = new Set<Pupil>(PUPILS);

  protected override readonly boxes = {
    thief1Box: this.#asks(1),
    thief2Box: this.#asks(2),
    thief3Box: this.#asks(3),
    thief4Box: this.#asks(4),
    thief5Box: this.#asks(5),
    thief6Box: this.#asks(6),
    thief7Box: this.#asks(7),
    bookBox: this.#of(1, 'bookBox'),
    shoseBox: this.#of(2, 'shoseBox'),
    laptopBox: this.#of(3, 'laptopBox'),
    brushBox: this.#of(4, 'brushBox'),
    glassBox: this.#of(5, 'glassBox'),
    fluteBox: this.#of(6, 'fluteBox'),
    bottle2Box: this.#of(7, 'bottle2Box'),
    bottle1Box: {
      uses: [
        { onto: 'waterNode', brings: ['bottle2Box'], does: () => this.#fill() },
        ...this.#wrongFor(PUPILS, 'bottle1Box'),
      ],
    },
  } as const;

  #asks(id: Pupil) {
    return { stays: true, when: () => !this.completed.has(id), does: () => void this.#says(id, `hint${id}`) } as const;
  }

  #of(owner: Pupil, thing: Thing) {
    const others = PUPILS.filter(id => id !== owner);
    return { uses: [{ id: owner, onto: `thief${owner}Box` }, ...this.#wrongFor(others, thing)] } as const;
  }

  #wrongFor(pupils: readonly Pupil[], thing: Thing | 'bottle1Box') {
    return pupils.flatMap(id => {
      const onto = `thief${id}Box` as const;
      const isHis = () => !this.completed.has(id) && this.#nearest(thing) === id;
      return [
        { onto, stays: true, when: () => isHis() && this.patient.has(id), does: () => this.#forgives(id, thing) },
        { id: ANGRY + id, onto, when: () => isHis() && !this.patient.has(id) },
      ] as const;
    });
  }

  #forgives(id: Pupil, thing: Thing | 'bottle1Box') {
    this.patient.delete(id);
    this.back(this.at(thing));
    this.playAnimation(`pupil${id}`, 'shengqi');
    this.#says(id, thing === 'bottle1Box' && id === 7 ? 'empty' : `warn${id}`);
  }

  #nearest(thing: Thing | 'bottle1Box'): Pupil {
    const away = (id: Pupil) => distance(this.at(thing).worldMiddle, this.at(`thief${id}Box`).worldMiddle);
    return [...PUPILS].sort((one, other) => away(one) - away(other))[0]!;
  }

  #says(id: Pupil, line: string) {
    return this.speakFor(this.at(`pupil${id}`), 'talk1', line);
  }

  protected override async initSk() {
    await this.uncover();
    this.playAnimation('pupil5', 'greets');
    await this.speak('start');
    this.state = 'waitTouch';
  }

  async #fill() {
    const home = this.homeOf(this.at('bottle1Box'));
    await this.glide('bottle2Box', home, 0.5);
  }

  protected override async partAnim(id: number) {
    const who = (id > ANGRY ? id - ANGRY : id) as Pupil;
    this.playAnimation(`pupil${who}`, id > ANGRY ? 'shengqi' : 'happy');
    if (id > ANGRY) return this.spring(id, () => this.#says(who, 'enough'));
    await this.#says(who, `${id}`);
    this.checkWin();
  }

  protected override async winAnim() {
    this.show('winNode');
    await this.speak('end', 'last');
    this.suc();
  }
}
