import { describe, expect, expectTypeOf, test } from 'vitest';
import { boxOf } from '../render.ts';
import { drawProp } from '../things/props.ts';
import { ANIMALS, type AnimalKind, drawAnimal, makeAnimal } from './animals.ts';
import type { Character } from './assemble.ts';
import { SKINS } from './body.ts';
import { animal, person, ROLES } from './cast.ts';
import { drawCharacter, makeCharacter } from './character.ts';
import { MOTIONS } from './motions.ts';
import { POSES, type PoseName, type View } from './poses.ts';
import type { Recipe } from './recipe.ts';

const namesOf = <Name extends string>(table: Readonly<Record<Name, unknown>>) => Object.keys(table) as Name[];
const VIEWS: readonly View[] = ['front', 'back', 'side', 'left'];

/** Broken geometry shows as a number that is none, or as a limb far away from the rest. */
function expectWhole(svg: string) {
  expect(svg).not.toMatch(/NaN|undefined|Infinity/);
  expect(svg.replace(/<[^>]*>/g, '')).toBe('');
  const { x, y, width, height } = boxOf(svg);
  expect([x > -480, x + width < 480, y > -160, y + height < 720], `${x} ${y} ${width} ${height}`).not.toContain(false);
}

test.each(namesOf(POSES))('everybody keeps together in the pose: %s', (pose: PoseName) => {
  // Views take turns, so that every body and every outfit meets each of them in some pose.
  const turn = namesOf(POSES).indexOf(pose);
  for (const [i, who] of namesOf(ROLES).entries())
    expectWhole(drawCharacter(person(who, { pose, view: VIEWS[(i + turn) % VIEWS.length] })));
});

test.each(namesOf(MOTIONS).filter(motion => !['fall', 'flung'].includes(motion)))(
  'limbs stay on during the motion: %s',
  motion => {
    for (const pose of ['stand', 'sit', 'kneel'] as const)
      for (const t of [0, 0.5]) expectWhole(drawCharacter(person('girl', { pose, view: 'side' }), { motion, t }));
    expectWhole(drawAnimal(animal('cat', { view: 'left' }), { motion, t: 0.5 }));
  },
);

test.each(namesOf(ANIMALS))('a %s keeps together from all sides, dressed up', (kind: AnimalKind) => {
  for (const view of ['front', 'side', 'left'] as const)
    expectWhole(drawAnimal(animal(kind, { view, slots: { coat: { wear: 'suit' }, hat: { look: 'partyHat' } } })));
});

/** Slots with a picture that can be seen while the animation runs. */
function seenIn({ slots, animations, bones }: Character, act: string) {
  const clip = animations[act]!;
  const gone = bones.filter(({ name }) => clip.bones[name]?.scale?.every(([, [x]]) => x === 0)).map(bone => bone.name);
  const away = (bone: string): boolean =>
    gone.includes(bone) || bones.some(({ name, parent }) => name === bone && parent !== null && away(parent));
  const shown = slots.filter(p => (clip.slots[p.slot] ?? (p.hidden ? 0 : 1)) && !away(p.bone));
  return [...new Set(shown.map(p => p.slot))];
}

describe('an animation shows one face', () => {
  const acts = {
    plain: 'wave',
    crying: { motion: 'cry', mood: 'cry' },
    inBed: { motion: 'sleep', mood: 'asleep', pose: 'bed' },
    walking: { motion: 'walk', mood: 'happy', view: 'side' },
    cheered: { motion: 'happy', shows: ['cheerful'] },
    both: { mood: 'angry', shows: ['cheerful'] },
  } as const;
  const slots = { cheerful: { face: 'joy', hidden: true } } as const;
  const girl = makeCharacter(person('girl', { mood: 'sad', acts, slots }));
  const dog = makeAnimal(animal('dog', { mood: 'sad', acts, slots }));
  test.each([
    ['plain', 'face'],
    ['crying', 'face:cry'],
    ['inBed', 'face:asleep'],
    ['walking', 'face:happy'],
    ['cheered', 'cheerful'],
    ['both', 'face:angry'],
  ])('%s: %s', (act, face) => {
    for (const figure of [girl, dog])
      expect(seenIn(figure, act).filter(slot => /^(face|cheerful)/.test(slot))).toEqual([face]);
  });
  test('and bedding only in bed', () => {
    expect(seenIn(girl, 'inBed')).toEqual(expect.arrayContaining(['blanket', 'pillow', 'clothes']));
    expect(seenIn(girl, 'plain')).not.toContain('blanket');
  });
});

test('a dress that moves with the arms is many pictures and one slot', () => {
  const acts = { wave: 'wave', kneel: { motion: 'pray', pose: 'kneel' } } as const;
  const { slots, slotNames, bones } = makeCharacter(person('consort', { acts }));
  expect(slots.filter(p => p.slot === 'clothes').length).toBeGreaterThan(4);
  expect(new Set(slots.map(p => p.name)).size).toBe(slots.length);
  expect(slots.filter(p => !slotNames.includes(p.slot))).toEqual([]);
  expect(slots.filter(p => !bones.some(bone => bone.name === p.bone))).toEqual([]);
});

test('whoever changes weight has one body at a time, and clothes that fit it', () => {
  const slots = {
    before: { body: 'round' },
    after: { body: 'slim', hidden: true },
    tight: { wear: 'sundress' },
    wide: { wear: 'sundress', build: 'round' },
  } as const;
  const woman = makeCharacter(person('woman', { slots }));
  const widthOf = (slot: string) =>
    Math.max(...woman.slots.filter(p => p.slot === slot).map(p => p.box.x + p.box.width));
  expect(seenIn(woman, 'animation')).not.toContain('body');
  expect(widthOf('before')).toBeGreaterThan(widthOf('after'));
  expect(widthOf('wide')).toBeGreaterThan(widthOf('tight'));
});

describe('limbs know what somebody holds and wears', () => {
  /** How far a bone turns while he does `act`. */
  const turnOf = (recipe: Recipe<'act', string>, bone: string) => {
    const { rotate = [] } = makeCharacter(recipe).animations.act.bones[bone] ?? {};
    return Math.max(0, ...rotate.map(([, angle]) => Math.abs(angle)));
  };

  test('whoever phones has a phone, and only then', () => {
    const acts = { calls: 'phone', waits: 'idle' } as const;
    const caller = makeCharacter(person('man', { acts }));
    const isSeen = (act: keyof typeof acts) => seenIn(caller, act).includes('own phone');
    expect([isSeen('calls'), isSeen('waits')]).toEqual([true, false]);
    const owner = makeCharacter(person('man', { acts, slots: { mine: { icon: 'draw:phone' } } }));
    expect(seenIn(owner, 'calls')).not.toContain('own phone');
  });
  test('nobody cries into what he holds', () => {
    const cook = person('woman', { acts: { act: 'cry' }, slots: { pan: { icon: 'draw:pan' } } });
    expect([turnOf(cook, 'armL') > 20, turnOf(cook, 'armR')]).toEqual([true, 0]);
  });
  test('who thinks lifts the hand that is free, and a long thing stays down', () => {
    const angler = person('man', { acts: { act: 'think' }, slots: { rod: { icon: 'draw:fishingRod', size: 230 } } });
    expect([turnOf(angler, 'foreArmL') > 40, turnOf(angler, 'armR')]).toEqual([true, 0]);
  });
  test.each(['give', 'attack'] as const)('the left hand does it when it holds the thing, to the left: %s', motion => {
    const doer = person('man', { acts: { act: motion }, slots: { vase: { icon: 'vase', at: 'handLeft' } } });
    expect([turnOf(doer, 'armL') > 20, turnOf(doer, 'armR')]).toEqual([true, 0]);
    expect(makeCharacter(doer).animations.act.aims).toBe(-1);
  });
  test('a present is held with both arms, a medal with none', () => {
    const withA = (icon: string) =>
      person('woman', { acts: { act: 'idle' }, slots: { it: { icon, at: 'chest', size: 120 } } });
    expect([turnOf(withA('wrapped-gift'), 'foreArmL') > 40, turnOf(withA('sports-medal'), 'foreArmL')]).toEqual([
      true,
      0,
    ]);
  });
  test('steps are short under a gown', () => {
    const stepIn = (wears: 'modern' | 'palace') =>
      turnOf(person('woman', { wears, view: 'side', acts: { act: 'walk' } }), 'legR');
    expect(stepIn('palace')).toBeLessThan(stepIn('modern') / 2);
  });
});

test('half-shut eyes suit whoever has changed colour', () => {
  const { slots } = makeCharacter(person('man', { mood: 'bored' }));
  expect(slots.find(({ slot }) => slot === 'face')!.svg).not.toContain(SKINS.light);
});

test('any drawing can be held, and fills the same room as a thing that is held by its name', () => {
  const [drawn, named] = [drawProp('rice'), 'draw:rice'].map(icon => {
    const { slots } = makeCharacter(person('man', { slots: { thing: { icon, size: 98 } } }));
    return slots.find(({ slot }) => slot === 'thing')!.box;
  });
  expect(drawn).toEqual(named);
});

test('a recipe knows the names of its animations and slots', () => {
  const thief = person('thief', {
    idle: 'stand',
    acts: { caught: { motion: 'scared', mood: 'scared', hides: ['mask'], shows: ['bag'] } },
    slots: { bag: { icon: 'money-bag', hidden: true } },
  });
  expect(Object.keys(thief.animations)).toEqual(['stand', 'caught']);
  expectTypeOf(thief).toEqualTypeOf<
    Recipe<'stand' | 'caught', 'hair' | 'face' | 'clothes' | 'shoes' | 'mask' | 'hat' | 'bag'>
  >();
  // @ts-expect-error there is no such slot
  person('thief', { acts: { caught: { hides: ['maks'] } } });
  // @ts-expect-error no such mood
  person('thief', { mood: 'hapy' });
  // @ts-expect-error no such motion
  person('thief', { acts: { caught: 'runn' } });
});
