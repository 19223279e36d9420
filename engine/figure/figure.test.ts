// Small figures as drawing programs export them, written by hand.

import { describe, expect, test, vi } from 'vitest';
import { Texture } from '../picture.ts';
import { placeOn, readAtlas } from './atlas.ts';
import type { AnimationFile, AttachmentFile, BoneFile, FigureFile, KeyFile } from './format.ts';
import { Pose } from './pose.ts';
import { readSkeleton } from './read.ts';

/**
 * Rounding to hundredths hides the noise of sines and cosines. The added 0 turns -0 into 0, which
 * `toEqual` tells apart: a mirrored bone that points straight up has an x of about -6e-17, and
 * that rounds to -0.
 */
const rounded = (numbers: readonly number[]) => numbers.map(n => Math.round(n * 100) / 100 + 0);

/** A figure in its pose at a time of its animation "act". */
function posed(file: FigureFile, time = 0, skin = 'default'): Pose {
  const data = readSkeleton(file);
  // A new pose for every call, so nothing that one moment or skin has set can leak into the next
  // one that a test compares.
  const pose = new Pose(data);
  const animation = data.animations.act;
  // Without an animation named "act" the list is empty, and the figure stands as drawn, moved by
  // its rules alone.
  pose.take(skin, animation ? [{ animation, time }] : []);
  return pose;
}

/** Where a slot's corners are. */
function corners(pose: Pose, slot: string): number[] {
  const into: number[] = [];
  // Looked up by the name in the file, since the slot's own name may be shorter: "smile@face"
  // becomes "smile".
  pose.corners(pose.slots.find(({ file }) => file.name === slot)!, into);
  return rounded(into);
}

const place = (pose: Pose, name: string) => rounded([pose.bone(name).worldX, pose.bone(name).worldY]);
/** Where the x axis of a bone leads. */
const way = (pose: Pose, name: string) => rounded([pose.bone(name).a, pose.bone(name).b]);

/** One slot on a bone at (100, 0), with one shape. */
const holding = (shape: AttachmentFile, act: AnimationFile = {}, spine = '4.1'): FigureFile => ({
  skeleton: { spine },
  bones: [{ name: 'root' }, { name: 'arm', parent: 'root', x: 100 }],
  slots: [{ name: 'hand', bone: 'arm', attachment: 'hand' }],
  skins: [{ name: 'default', attachments: { hand: { hand: shape } } }],
  animations: { act },
});

describe('atlas', () => {
  // Both texts describe the same three pictures, so one set of expected places serves both. Here
  // the indented `xy:` marks the older form; that is why "face:happy" counts as a name despite its
  // colon, and why an unindented `size:` still belongs to the page.
  const older = `
hero.png
size: 100,200
format: RGBA8888
filter: Linear,Linear
repeat: none
face:happy
  rotate: false
  xy: 10, 20
  size: 30, 40
  orig: 50, 60
  offset: 5, 8
  index: -1
arm
  rotate: true
  xy: 50, 100
  size: 20, 10
  orig: 20, 10
  offset: 0, 0
  index: -1

hero2.png
size: 64,64
format: RGBA8888
filter: Linear,Linear
repeat: none
hat
  rotate: false
  xy: 0, 0
  size: 64, 32
  orig: 64, 32
  offset: 0, 0
  index: -1
`;
  // Here a colon alone makes a line an entry. `offsets` holds what was cut off on the left and at
  // the bottom, then the whole size, so the top of "happy" comes to 60 - 8 - 40 = 12.
  const newer = `hero.png
size:100,200
filter:Linear,Linear
pma:true
happy
bounds:10,20,30,40
offsets:5,8,50,60
arm
bounds:50,100,20,10
rotate:90

hero2.png
size:64,64
hat
bounds:0,0,64,32
`;
  // In the order of the paragraphs. Their own size of 1 by 1 plays no part, because the texts
  // state a `size` for both pages and that one wins.
  const pages = [new Texture('one', 1, 1), new Texture('two', 1, 1)];

  test.each([
    ['older', older, 'face:happy'],
    ['newer', newer, 'happy'],
  ])('the %s form has several pages, and regions that are turned or trimmed', (_, text, face) => {
    const regions = readAtlas(text, pages);
    const seen = (name: string, across: number, down: number) => {
      const region = regions.get(name)!;
      const [u, v] = placeOn(region, across, down);
      return rounded([u * region.pageWidth, v * region.pageHeight]);
    };
    expect([...regions.keys()]).toEqual([face, 'arm', 'hat']);
    // The paragraph decides the page. In the places below, the face's whole picture starts at (10
    // - 5, 20 - 12) = (5, 8) and ends 50 and 60 further on. The arm is turned by 90 degrees, so
    // `placeOn` gives (50 + below, 100 + 20 - right): going right in the picture leads up the
    // page.
    expect(regions.get('hat')!.page).toBe(pages[1]);
    // 5 pixels are missing on the left and 12 at the top.
    expect([seen(face, 0, 0), seen(face, 0.1, 0.2), seen(face, 1, 1)]).toEqual([
      [5, 8],
      [10, 20],
      [55, 68],
    ]);
    // Its upper left corner lies at the lower left of its place.
    expect([seen('arm', 0, 0), seen('arm', 1, 0), seen('arm', 0, 1)]).toEqual([
      [50, 120],
      [50, 100],
      [60, 120],
    ]);
  });

  test('a trimmed picture is drawn where its pixels were', () => {
    const data = readSkeleton(holding({ path: 'happy', width: 50, height: 60 }), newer, pages);
    const pose = new Pose(data);
    pose.take('default', []);
    // The whole picture of 50 by 60 is centred on the arm at (100, 0), y up, so it spans 75 to 125
    // and -30 to 30. Without 5 on the left and 12 at the top it starts at (80, 18); the 30 by 40
    // that were kept end at (110, -22).
    expect(corners(pose, 'hand')).toEqual([80, 18, 110, 18, 110, -22, 80, -22]);
    expect(pose.slots[0]!.shape!.region!.premultiplied).toBe(true);
  });
});

describe('movements', () => {
  const turning = (spine: string, keys: readonly KeyFile[]) => holding({}, { bones: { arm: { rotate: keys } } }, spine);
  // Two handles as shares of the way to the next key: (0.25, 0) and (0.75, 1). Between 0 and 80
  // degrees in 2 seconds that is the same curve as the places (0.5, 0) and (1.5, 80) of the newer
  // form, so all three curved cases expect 14.59.
  const S = [0.25, 0, 0.75, 1] as const;

  test.each<[string, FigureFile, number]>([
    ['evenly', turning('4.1', [{}, { time: 2, value: 80 }]), 20],
    [
      'in a step',
      turning('4.1', [
        { value: 5, curve: 'stepped' },
        { time: 2, value: 80 },
      ]),
      5,
    ],
    ['along a curve', turning('4.1', [{ curve: [0.5, 0, 1.5, 80] }, { time: 2, value: 80 }]), 14.59],
    [
      'along a curve of 3.7',
      turning('3.7', [
        { angle: 0, curve: S },
        { time: 2, angle: 80 },
      ]),
      14.59,
    ],
    [
      'along one of 3.8',
      turning('3.8', [
        { angle: 0, curve: 0.25, c3: 0.75 },
        { time: 2, angle: 80 },
      ]),
      14.59,
    ],
    ['the shorter way, before 4.0', turning('3.8', [{ angle: 0 }, { time: 2, angle: 320 }]), -10],
    ['the whole way, since 4.0', turning('4.1', [{}, { time: 2, value: 320 }]), 80],
  ])('turn %s', (_, file, degrees) => {
    // Half a second is a quarter of the way to the second key: 80 / 4 = 20 evenly. Before 4.0 a
    // turn to 320 goes by way of -40 and gives -10; since 4.0 it gives 320 / 4 = 80.
    expect(posed(file, 0.5).bone('arm').rotation).toBeCloseTo(degrees, 1);
  });

  test('before its first key a bone rests, after the last one it stays', () => {
    // The key's `y` is added to where the bone was drawn, so x stays 100. Time 9 lies far beyond
    // the last key.
    const file = holding({}, { bones: { arm: { translate: [{ time: 1, y: 5 }], scalex: [{ value: 2 }] } } });
    expect([place(posed(file, 0.5), 'arm'), place(posed(file, 9), 'arm')]).toEqual([
      [100, 0],
      [100, 5],
    ]);
    expect(way(posed(file), 'arm')).toEqual([2, 0]);
  });

  test.each([
    ['normal', [0, 2]],
    ['onlyTranslation', [1, 0]],
    ['noRotationOrReflection', [2, 0]],
    ['noScale', [0, 1]],
  ])('a child whose inheritance is %s', (transform, axis) => {
    // The root's axes are (0, 2) and (-2, 0). They carry the child from x = 10 to (0, 20) whatever
    // it inherits, since `place` finds the position before it looks at the inheritance; the x axis
    // is what differs.
    const bones: BoneFile[] = [
      { name: 'root', rotation: 90, scaleX: 2, scaleY: 2 },
      { name: 'child', parent: 'root', x: 10, transform },
    ];
    const pose = posed({ bones });
    expect([place(pose, 'child'), way(pose, 'child')]).toEqual([[0, 20], axis]);
  });
});

describe('slots', () => {
  test('colours, pictures and their order change with time', () => {
    // The skins are written as a record here, the form from before 3.8; `holding` writes them as a
    // list.
    const file: FigureFile = {
      bones: [{ name: 'root' }],
      slots: ['a', 'b', 'c'].map(name => ({ name, bone: 'root', attachment: 'x' })),
      skins: { default: { a: { x: {}, y: {} }, b: { x: {} }, c: { x: {} } }, winter: { a: { x: { name: 'scarf' } } } },
      animations: {
        act: {
          slots: {
            a: { attachment: [{ name: 'x' }, { time: 1, name: 'y' }, { time: 2, name: null }] },
            b: { color: [{ color: 'ff000000' }, { time: 2, color: 'ff0000ff' }] },
            c: { twoColor: [{ light: 'ffffffff', dark: '00ff00' }] },
          },
          drawOrder: [{ time: 1, offsets: [{ slot: 'a', offset: 2 }] }, { time: 2 }],
        },
      },
    };
    // `slots` keeps the order of the file while `order` changes, so index 0 is still "a" when
    // "bca" is drawn.
    const at = (time: number, skin?: string) => {
      const pose = posed(file, time, skin);
      return [pose.order.map(slot => slot.name).join(''), pose.slots[0]!.shape?.name, pose.slots[1]!.color[3]];
    };
    // An offset of 2 moves "a" two places to the front; the key at 2 has no offsets and brings
    // back the first order. A name of null empties the slot, and the alpha of "b" is halfway from
    // 00 to ff after one of its two seconds.
    expect([at(0), at(1), at(2), at(0, 'winter')]).toEqual([
      ['abc', 'x', 0],
      ['bca', 'y', 0.5],
      ['abc', undefined, 1],
      ['abc', 'scarf', 0],
    ]);
    expect(posed(file).slots.map(({ dark }) => dark)).toEqual([undefined, undefined, [0, 1, 0]]);
  });

  test('pictures of a sequence follow each other', () => {
    const sequence = [{ mode: 'pingpong', delay: 0.1 }];
    const file = holding(
      { path: 'run', sequence: { count: 3, digits: 2 } },
      { attachments: { default: { hand: { hand: { sequence } } } } },
    );
    // Three pictures there and back repeat after four steps. In floating point 0.3 / 0.1 is
    // slightly less than 3, so merely cutting off the fraction would show the third picture twice
    // instead of going back.
    const names = [0, 0.1, 0.2, 0.3, 0.4].map(time => posed(file, time).slots[0]!.shape!.name);
    expect(names).toEqual(['run01', 'run02', 'run03', 'run02', 'run01']);
  });

  const triangle = { type: 'mesh', uvs: [0, 0, 1, 0, 0, 1], triangles: [0, 1, 2] };

  // The offset counts single numbers, not corners: from 2 on, the x and y of the second corner
  // move by 4 and 8. The handles in the 4.1 case lie on the straight line from 0 to 1, so both
  // cases are halfway at 0.5.
  test.each<[string, AnimationFile, string]>([
    ['3.8', { deform: { default: { hand: { hand: [{}, { time: 1, offset: 2, vertices: [4, 8] }] } } } }, '3.8'],
    [
      '4.1',
      {
        attachments: {
          default: {
            hand: { hand: { deform: [{ curve: [0.3, 0.3, 0.7, 0.7] }, { time: 1, offset: 2, vertices: [4, 8] }] } },
          },
        },
      },
      '4.1',
    ],
  ])('a mesh and one linked to it bend, as %s says it', (_, act, spine) => {
    const file = holding({ ...triangle, vertices: [0, 0, 10, 0, 0, 10] }, act, spine);
    const linked = { type: 'linkedmesh', parent: 'hand', skin: 'default' };
    // The linked mesh comes before the skin that holds its source, so it can't be resolved in a
    // single pass from front to back.
    const skins = [
      { name: 'red', attachments: { hand: { hand: linked } } },
      ...(file.skins as readonly { name: string }[]),
    ];
    for (const skin of ['default', 'red']) {
      // Half of (4, 8) is added to (10, 0), and the arm adds 100: (112, 4).
      expect(corners(posed({ ...file, skins }, 0.5, skin), 'hand')).toEqual([100, 0, 112, 4, 100, 10]);
    }
  });

  test('corners of a mesh follow the bones that hold them', () => {
    // For each corner the number of its bones, then bone, x, y and weight for each of those. The
    // second corner is held half by the root at (10, 0) and half by the arm at (110, 20), which
    // gives (60, 10).
    const vertices = [1, 0, 0, 0, 1, 2, 0, 10, 0, 0.5, 1, 10, 0, 0.5, 1, 1, 0, 10, 1];
    const file = holding({ ...triangle, vertices }, { bones: { arm: { translate: [{ y: 20 }] } } });
    expect(corners(posed(file), 'hand')).toEqual([0, 0, 60, 10, 100, 30]);
  });
});

describe('rules', () => {
  // Drawn straight along the x axis, 20 long in all. The goal hangs on the root, so moving the
  // limb doesn't move it.
  const limb: BoneFile[] = [
    { name: 'root' },
    { name: 'upper', parent: 'root', length: 10 },
    { name: 'lower', parent: 'upper', x: 10, length: 10 },
    { name: 'tip', parent: 'lower', x: 10 },
    { name: 'goal', parent: 'root', x: 10, y: 10 },
  ];

  test.each([
    [true, [10, 0]],
    [false, [0, 10]],
  ])('two bones reach for a goal; bent the positive way: %s', (bendPositive, elbow) => {
    const ik = [{ name: 'reach', bones: ['upper', 'lower'], target: 'goal', bendPositive }];
    const pose = posed({ bones: limb, ik });
    expect([place(pose, 'lower'), place(pose, 'tip')]).toEqual([elbow, [10, 10]]);
  });

  test('a limb that is too short points at its goal, or stretches', () => {
    // A copy with another goal, because the other tests share `limb`. At 40 the goal is twice as
    // far away as the limb can reach.
    const bones = limb.map(bone => (bone.name === 'goal' ? { ...bone, x: 0, y: 40 } : bone));
    const ik = { name: 'reach', bones: ['upper', 'lower'], target: 'goal' };
    expect(place(posed({ bones, ik: [ik] }), 'tip')).toEqual([0, 20]);
    expect(place(posed({ bones, ik: [{ ...ik, stretch: true }] }), 'tip')).toEqual([0, 40]);
    // A strength of 0 in the animation overrides the rule's own, and the limb stays as it was
    // drawn.
    const act = { ik: { reach: [{ mix: 0 }] } };
    expect(place(posed({ bones, ik: [ik], animations: { act } }), 'tip')).toEqual([20, 0]);
  });

  test('one bone points at its goal', () => {
    // The goal lies at 45 degrees from the bone, and half the strength turns it half as far.
    const pose = posed({ bones: limb, ik: [{ name: 'look', bones: ['upper'], target: 'goal', mix: 0.5 }] });
    expect(pose.bone('upper').rotation).toBeCloseTo(22.5);
  });

  test.each([
    ['in the figure', {}, [10, 10], [0, 1]],
    ['half, as before 4.0', { translateMix: 0.5, rotateMix: 0 }, [5, 5], [1, 0]],
    ['against its parent', { local: true, x: 1 }, [11, 10], [0, 1]],
    ['on top of its own', { relative: true }, [10, 10], [0, 1]],
  ])('a bone takes after another one: %s', (_, settings, at, axis) => {
    const bones = limb.map(bone => (bone.name === 'goal' ? { ...bone, rotation: 90 } : bone));
    const pose = posed({ bones, transform: [{ name: 'copy', bones: ['upper'], target: 'goal', ...settings }] });
    // Shown by the bone's length: `lower` must lie 10 further along the new axis, so it has to be
    // placed again after the rule.
    expect([place(pose, 'upper'), way(pose, 'upper')]).toEqual([at, axis]);
    // The bone that hangs on it comes along.
    expect(place(pose, 'lower')).toEqual([at[0]! + axis[0]! * 10, at[1]! + axis[1]! * 10]);
  });

  test('bones lie along a path', () => {
    // Straight up from (0, 0) to (0, 30).
    const vertices = [0, -10, 0, 0, 0, 10, 0, 20, 0, 30, 0, 40];
    // Six places make one curve: the two ends, each between its handles. Handles at thirds of the
    // way keep the speed even, so position 0.5 is 15 up; `lower` follows one bone length of 10
    // later.
    const file: FigureFile = {
      bones: limb,
      slots: [{ name: 'road', bone: 'root', attachment: 'road' }],
      skins: [
        { name: 'default', attachments: { road: { road: { type: 'path', vertexCount: 6, vertices, lengths: [30] } } } },
      ],
      path: [{ name: 'walk', bones: ['upper', 'lower'], target: 'road' }],
      animations: { act: { path: { walk: { position: [{}, { time: 1, value: 0.5 }] } } } },
    };
    const pose = posed(file, 1);
    expect([place(pose, 'upper'), place(pose, 'lower'), way(pose, 'lower')]).toEqual([
      [0, 15],
      [0, 25],
      [0, 1],
    ]);
  });
});

test('names tell a face and whom an animation means, and whoever turns is mirrored after all rules', () => {
  const file: FigureFile = {
    ...holding({ width: 20, height: 10 }),
    ik: [{ name: 'reach', bones: ['arm'], target: 'goal' }],
    bones: [
      { name: 'root', x: 5 },
      { name: 'goal', x: 105, y: 50 },
      { name: 'arm', parent: 'root', x: 100, length: 20 },
    ],
    slots: [{ name: 'smile@face', bone: 'arm', attachment: 'hand' }],
    animations: {
      point: { events: [{ name: 'aims' }] },
      scold: { events: [{ name: 'aims', int: -1 }] },
      faint: { events: [{ name: 'falls' }] },
    },
  };
  const data = readSkeleton(file);
  const { point, scold, faint } = data.animations;
  // An event without `int` means to the right, and -1 means to the left.
  expect([point?.aims, scold?.aims, faint?.aims, faint?.falls]).toEqual([1, -1, undefined, 1]);
  const pose = new Pose(data);
  expect(pose.slots.map(({ name, isFace }) => [name, isFace])).toEqual([['smile', true]]);
  pose.take('default', [], true);
  // The rule turns the arm straight up towards the goal, and mirroring keeps that direction while
  // x changes its sign. The goal goes along, though no rule moves it.
  expect([place(pose, 'arm'), way(pose, 'arm'), place(pose, 'goal')]).toEqual([
    [-105, 0],
    [0, 1],
    [-105, 50],
  ]);
  // Taking a pose again starts from rest; otherwise the mirrored place would carry over.
  pose.take('default', []);
  expect(place(pose, 'arm')).toEqual([105, 0]);
});

test('what cannot be shown is told', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Even an empty list is told. The cast is needed because the type doesn't know `physics`.
  readSkeleton({ bones: [{ name: 'root' }], physics: [] } as FigureFile);
  readSkeleton(holding({ path: 'shoe' }), 'one.png\nhat\nbounds:0,0,1,1', [new Texture('one', 1, 1)]);
  expect(warn.mock.calls.flat()).toEqual([
    'a figure is shown without "physics"',
    'one is shown without "shoe", which its atlas lacks',
  ]);
  warn.mockRestore();
});

describe('damage costs the part that it is in', () => {
  const triangle = { type: 'mesh', uvs: [0, 0, 1, 0, 0, 1], triangles: [0, 1, 2], vertices: [0, 0, 10, 0, 0, 10] };
  // Two slots on one bone, so that damage to the hat can be seen to leave the hand alone.
  const whole: FigureFile = {
    ...holding({}),
    slots: ['hand', 'hat'].map(name => ({ name, bone: 'arm', attachment: name })),
    skins: [{ name: 'default', attachments: { hand: { hand: {} }, hat: { hat: triangle } } }],
    animations: { act: { bones: { arm: { translate: [{ x: 5 }, { time: 1, x: 5 }] } } } },
  };
  const hat = (shape: object): Partial<FigureFile> => ({
    skins: [{ name: 'default', attachments: { hand: { hand: {} }, hat: { hat: { ...triangle, ...shape } } } }],
  });
  // Keeps the movement of the arm beside the damaged part, since spreading over `whole` replaces
  // `animations` entirely.
  const also = (more: AnimationFile): Partial<FigureFile> => ({
    animations: { act: { ...whole.animations!.act, ...more } },
  });
  const rule = (...bones: string[]) => [{ name: 'reach', bones, target: 'arm' }];

  // The last value names the slots that still have a shape. Damaged rules, colours and keys leave
  // both; a damaged shape costs the hat alone. The path rule aims at a slot that exists, so
  // `withoutStrays` keeps it, although the hat's shape is a mesh.
  test.each<[string, Partial<FigureFile>, shown: string]>([
    ['nothing', {}, 'hand hat'],
    ['a slot on a missing bone', { slots: [...whole.slots!, { name: 'wig', bone: 'head' }] }, 'hand hat'],
    ['a rule for a missing bone', { ik: rule('leg') }, 'hand hat'],
    ['a rule for no bone', { transform: rule() }, 'hand hat'],
    ['a path that is no path', { path: [{ name: 'walk', bones: ['arm'], target: 'hat' }] }, 'hand hat'],
    ['a mesh on a missing bone', hat({ vertices: [1, 9, 0, 0, 1, 1, 9, 9, 0, 1, 1, 9, 0, 9, 1] }), 'hand'],
    ['a mesh that was cut off', hat({ vertices: [1, 0, 0, 0, 1, 1, 0, 9] }), 'hand'],
    ['triangles without corners', hat({ triangles: [0, 1, 7] }), 'hand'],
    ['a sequence without end', hat({ sequence: { count: 1e9 } }), 'hand'],
    ['no shape at all', { skins: [{ name: 'default', attachments: { hand: { hand: {} }, hat: null! } }] }, 'hand'],
    [
      'a mesh that bends where it ends',
      also({ deform: { default: { hat: { hat: [{ offset: 1e9, vertices: [1] }] } } } }),
      'hand hat',
    ],
    ['colours that are numbers', { slots: whole.slots!.map(slot => ({ ...slot, color: 255 as never })) }, 'hand hat'],
    ['keys that are none', also({ slots: { hat: { color: [null!] } } }), 'hand hat'],
  ])('%s', (_, damage, shown) => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const pose = posed({ ...whole, ...damage }, 0.5);
    expect(pose.order.flatMap(({ name, shape }) => (shape ? [name] : [])).join(' ')).toBe(shown);
    // Damage must not spread as NaN or infinity into the places of the slot beside it.
    expect(corners(pose, 'hand').every(Number.isFinite)).toBe(true);
    warn.mockRestore();
  });

  test('an animation that would never end is a still one', () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // 1e300 is a finite number, so a test for finite times alone would let it pass.
    const { animations } = readSkeleton({ ...whole, ...also({ events: [{ name: 'late', time: 1e300 }] }) });
    expect(animations.act!.seconds).toBe(0);
    warn.mockRestore();
  });
});
