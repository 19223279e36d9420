// Fifteen steps, and the tooth is as good as new. Then it falls out: it was a milk tooth. It pays all the same.
// The worm moves out once its flat is cold and bright. Until then it lies: what it praises would lose.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * A shorthand property for the pieces that belong to a later step or to an ending, on the page
 * before the level as well as in the level itself.
 */
const hidden = true;
/**
 * The yellow tooth, the cleaned one and the crowned one all stand here, so that one takes the
 * place of another without a jump. The hole, the worm and the filling are placed separately around
 * [90, -50] and the drop area at x 90, and they have to follow if this moves.
 */
const TOOTH = { stands: [90, -345] } as const;

/**
 * Two outlines lie on top of each other: the larger one in `shade` is drawn first, and the smaller
 * one in `body` leaves a rim of it showing, about 14 wide at the sides. The second function gives
 * the box that the drawing fills. The outline runs from -200 to 200 and from -500 to 0, and the
 * box from -210 to 210 and from -510 to 2, so a bigger outline needs a bigger box. The roots end
 * at 0, which lets the tooth stand on a given height. Only the colours differ between the rotten
 * tooth and the mended one.
 */
const tooth = (body: string, shade: string) =>
  drawing(
    () =>
      shape(
        '-190,-300 -200,-420 -150,-500 -70,-500 0,-470 70,-500 150,-500 200,-420 190,-300 150,-160 120,-10 80,0 50,-110 0,-150 -50,-110 -80,0 -120,-10 -150,-160',
        shade,
      ) +
      shape(
        '-176,-304 -186,-414 -142,-486 -70,-486 0,-456 70,-486 142,-486 186,-414 176,-304 138,-164 112,-24 86,-20 56,-126 0,-168 -56,-126 -86,-20 -112,-24 -138,-164',
        body,
      ) +
      line('-150,-400 -140,-300', '#ffffff', 16),
    () => ({ x: -210, y: -510, width: 420, height: 512 }),
  );
/** The hole, with all that its tenant has put into it. */
const flat = drawing(
  () =>
    oval(0, 0, 122, 92, '#6b3d4c') +
    oval(0, 4, 108, 78, '#8d5566') +
    rect(-96, 40, 192, 12, '#5a3240') +
    rect(-84, -46, 44, 34, '#8fd4ff', 4) +
    rect(-64, -46, 4, 34, '#ffffff'),
);
/**
 * Its outer oval has the same centre and measures as the outer oval of `flat`, and both are placed
 * at [90, -50], so the filling covers the hole right to its edge. Change one of them and the other
 * has to change too, or a dark rim would show around the filling.
 */
const filling = drawing(() => oval(0, 0, 122, 92, '#e3e7f2') + oval(-10, -12, 90, 62, '#f4f6fc'));
/**
 * The grey oval lies 4 to the side and 8 lower as a shadow, and the small white one is the shine.
 * The middle one has the colour of the filling, so the lump seems to be made of the same stuff. It
 * belongs between steps 11 and 12, that is, until the scraper has been used.
 */
const bump = drawing(
  () => oval(4, 8, 66, 44, '#b9c0d4') + oval(0, 0, 64, 42, '#e3e7f2') + oval(-16, -14, 30, 14, '#ffffff'),
);
/** It keeps his mouth open, and his eyes too. */
const opener = drawing(
  () =>
    rect(-66, -8, 36, 16, '#2f6fb5', 8) +
    rect(30, -8, 36, 16, '#2f6fb5', 8) +
    line('22,-22 0,-31 -22,-22 -31,0 -22,22 0,31 22,22 31,0 22,-22', '#4aa3e8', 10),
);
/** It is dark in there, and the lamp has to come. */
const dark = drawing(() => oval(0, 4, 108, 78, '#1f1230', 'opacity=".5"'));
/** A single one is gone. */
const gap = drawing(() => rect(-4, -7, 8, 14, '#8c1636'));
/** He has bitten off the rest. */
const halfSweet = drawing(
  () =>
    shape('-34,8,0 -20,-6,0 -8,8,0 6,-6,0 20,8,0 34,-4,0 28,30 0,42 -28,30', '#ff6f91') +
    oval(-12, 22, 8, 5, '#ffd0dc'),
);
/**
 * The notes on the opening page and the worm in its several places share this one movement, so a
 * change here is seen in all of them. The departing worm with its suitcase goes without it.
 */
const wiggles = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 1 });

/**
 * The same boy appears on the opening page at scale 1.8 and in the clinic at 0.95, so each slot
 * and act has to suit both. The toothy smile and the gap are both tied to `win2` and come
 * together. The gap is set on the face by `dx`, `dy` and a `size` of 13.6, measured against that
 * smile; another smile or head would need new numbers. The half sweet stays in his hand from the
 * rinsing on, as the line of step 1 announces.
 */
const boy = person('boy', {
  mood: 'cry',
  slots: {
    after_1: { icon: halfSweet, at: 'handLeft', size: 62, hidden },
    after_win2: { look: 'teeth', hidden },
    new_win2: { icon: gap, at: 'face', size: 13.6, dx: -4.3, dy: 32.2, z: 77, hidden },
  },
  acts: {
    while_each: { motion: 'still', mood: 'scared' },
    at_2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'cry' },
    at_16: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Two coins lie in one hand, and the second is shifted by 46 and 16 so that it doesn't vanish
 * behind the first. There have to be two of them, because her line at the end promises double pay.
 * She speaks through `talk3`, which finds her by the key `after_win2`.
 */
const fairy = person('angel', {
  mood: 'happy',
  slots: {
    coin: { icon: 'coin', at: 'handLeft', size: 80 },
    coin2: { icon: 'coin', at: 'handLeft', size: 80, dx: 46, dy: 16 },
  },
  acts: { animation: 'give' },
});

/**
 * Fifteen steps carry the numbers 1 to 16, since 8 is left out; keys such as `from3to11` and
 * `7_after_9` quote these numbers, so renumbering means changing them as well. A step with
 * `unless` can be done too early and costs the game, and each such tool has its own `warn_` line.
 * A plain `after` holds the step back instead. Putty comes from powder and liquid through `mixes`.
 * Pictures must fit other orders too: with the pliers used before the lamp, `before_6` and
 * `after_7` keep the worm sitting in the dark.
 */
export default toolJobScene({
  id: 28868,
  name: '蛀牙里有虫',
  title: '把蛀牙修好',
  levelType: '动脑',
  warns: true,
  view: { at: [0, -15], width: 740 },
  bubbles: {
    talk1: { at: [-250, 32], who: 'boy' },
    worm: { at: [100, 60], who: ['notes', 'hole'], voice: 'baby' },
    talk3: { at: [205, 120], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '我的牙又唱又摇，吵得睡不着'],
    begin: ['worm', '满屋巧克力，这房子我不搬'],
    begin2: ['talk1', '它从来不说真话，得反着听'],
    warn_opener: ['worm', '对对，撑开，巧克力流不出来'],
    warn_spray: ['worm', '就用这个，隔着门也吹得进来'],
    warn_pick: ['worm', '太对了，趁热挑，他不疼'],
    warn_lamp: ['worm', '快照快照，沙发底下没人'],
    warn_pliers: ['worm', '来夹呀，黑着灯夹得最准'],
    warn_cotton: ['talk1', '现在就往里塞，我疼得要飞'],
    warn_putty: ['talk1', '洞里湿乎乎的，补不住'],
    warn_mirror: ['talk1', '先别照，我怕还有洞'],
    '7_after_9': ['worm', '别夹别夹，我自己走'],
    '11_after_7': ['talk1', '洞没了，咋鼓了个包'],
    '12_after_7': ['talk1', '平了，就是没旁边的白'],
    '13_after_7': ['talk1', '这颗真贵，口水都流出来了'],
    no_1: ['talk1', '嘴里全是巧克力，啥伸进来都粘住'],
    no_2: ['talk1', '嘴还闭着呢，从哪儿进'],
    no_3: ['talk1', '门就这么小，虫子在里头偷笑'],
    no_4: ['talk1', '牙刚钻完还冒烟，碰一下都疼'],
    no_5: ['talk1', '它躲沙发底下，够不着'],
    no_6: ['talk1', '黑灯瞎火的，那是我舌头'],
    no_9: ['talk1', '麻药没打，碰哪儿都疼'],
    no_10: ['talk1', '洞里口水直冒，吸都吸不干'],
    no_11: ['talk1', '洞还敞着呢，先补上'],
    no_12: ['talk1', '补得坑坑洼洼，先刮平'],
    no_13: ['talk1', '牙还没修好呢'],
    no_14: ['talk1', '口水要漫出来了'],
    no_15: ['talk1', '药还没上，别急着臭美'],
    lose: ['worm', '谢谢，门开得更大了'],
    lose2: ['talk1', '它在里面唱起来了'],
    win: ['talk1', '修好了，哎，它自己掉了'],
    win2: ['talk3', '乳牙呀，精装修的，给两份钱'],
  },
  vain: {
    before_7: { tooth: { brought: ['worm', '这个真好使，再来一下'] } },
    after_1: { tooth: { opener: ['talk1', '这个是撑嘴的，给我'] } },
    after_7: { after_14: { after_15: { tooth: { mirror: ['talk1', '牙又没长眼睛，给我照照'] } } } },
    boyArea: {
      powder: ['talk1', '粉太干，我一喘气全飞了'],
      liquid: ['talk1', '光是水，得和点粉才粘得住'],
      brought: ['talk1', '往牙上用，它都等急了'],
    },
    powder: ['talk1', '粉太干，我一喘气全飞了'],
    liquid: ['talk1', '光是水，得和点粉才粘得住'],
    brought: ['talk1', '不是这个，我的牙都等急了'],
  },
  tools: {
    water: ['glassOfWater', '漱口水'],
    opener: [opener, '张口器'],
    drill: ['drill', '电钻'],
    spray: ['sprayBottle', '冷气'],
    pick: ['icon:hook', '挑针'],
    lamp: ['icon:flashlight', '照明灯'],
    pliers: ['pliers', '钳子'],
    needle: ['icon:syringe', '麻药'],
    cotton: [drawProp('foam', { color: '#ffffff' }), '棉花'],
    powder: ['icon:salt', '补牙粉'],
    liquid: ['icon:droplet', '调和水'],
    putty: ['putty', '补牙泥'],
    scraper: ['scraper', '小刮板'],
    crown: ['icon:tooth', '牙套'],
    straw: ['straw', '吸管'],
    salve: ['tube', '药膏'],
    mirror: ['mirror', '镜子'],
  },
  places: { tooth: '牙齿', boyArea: '给男孩' },
  mixes: { putty: ['powder', 'liquid'] },
  last: 16,
  judged: ['win', 'lose2'],
  page0: {
    boy: figure(boy, { at: [-140, -620], scale: 1.8 }),
    before_win: group({
      near: picture('notes', { at: [-62, -182], size: 64, has: [wiggles] }),
      far: picture('notes', { at: [8, -116], size: 104, has: [wiggles] }),
    }),
    after_win: picture(tooth('#ffffff', '#d5def0'), { at: [40, -610], scale: 0.24, angle: 70, hidden }),
    after_win2: figure(fairy, { at: [215, -620], scale: 1.3, hidden }),
  },
  steps: [
    { id: 1, takes: 'water', onto: ['boyArea', 'tooth'], works: 'pour', says: ['talk1', '吐出来半块糖，先留着'] },
    {
      id: 2,
      takes: 'opener',
      onto: 'boyArea',
      unless: 1,
      says: [
        ['talk1', '啊，啊啊，啊'],
        ['worm', '嘴开了，我家门可大了，进来呀'],
      ],
    },
    { id: 3, takes: 'drill', onto: 'tooth', works: 'shake', after: 2, says: ['worm', '钻得好，屋里一点也不热'] },
    { id: 4, takes: 'spray', onto: 'tooth', works: 'dab', unless: 3, says: ['worm', '沙发留着吧，我最讨厌坐它'] },
    { id: 5, takes: 'pick', onto: 'tooth', works: 'shake', unless: 4, says: ['worm', '沙发没了也行，我最不怕亮'] },
    { id: 6, takes: 'lamp', onto: 'tooth', unless: 5, says: ['worm', '看见我了吧，我自己会走的'] },
    {
      id: 7,
      takes: 'pliers',
      onto: 'tooth',
      works: 'dab',
      unless: 6,
      says: [
        ['worm', '别夹别夹，我自己走'],
        ['talk1', '它搬走了，牙疼没搬走'],
      ],
    },
    { id: 9, takes: 'needle', onto: 'tooth', works: 'dab', says: ['talk1', '不疼了，洞里全是口水'] },
    { id: 10, takes: 'cotton', onto: 'tooth', works: 'dab', unless: 9, says: ['talk1', '洞里干了，一吸气还漏风'] },
    { id: 11, takes: 'putty', onto: 'tooth', works: 'dab', unless: 10, says: ['talk1', '糊上了，虫子又拱开了'] },
    {
      id: 12,
      takes: 'scraper',
      onto: 'tooth',
      works: 'rub',
      after: [10, 11],
      says: ['talk1', '刮平了，它又掏了个门'],
    },
    { id: 13, takes: 'crown', onto: 'tooth', after: 12, says: ['talk1', '牙套它也开天窗，口水直漏'] },
    {
      id: 14,
      takes: 'straw',
      onto: ['tooth', 'boyArea'],
      works: 'shake',
      after: 13,
      says: ['talk1', '呲溜，牙床还有点肿'],
    },
    { id: 15, takes: 'salve', onto: 'tooth', works: 'rub', says: ['talk1', '说话都带风，帅不帅呀'] },
    { id: 16, takes: 'mirror', onto: 'boyArea', after: 15, says: ['talk1', '我看看，真白，能照见鼻孔'] },
  ],
  game: {
    clinic: picture(backdrop('hospital')),
    boy: figure(boy, { at: [-250, -352], scale: 0.95 }),
    before_1: picture(tooth('#ecd9a0', '#cfb87c'), TOOTH),
    after_1: picture(tooth('#ffffff', '#d5def0'), { ...TOOTH, hidden }),
    from3to11: group(
      {
        hole: picture(flat),
      },
      { at: [90, -50], hidden },
    ),
    after_11: picture(filling, { at: [90, -50], hidden }),
    from11to12: picture(bump, { at: [86, -34], hidden }),
    from9to10: picture('drops', { at: [90, -50], size: 110, hidden }),
    from10to11: picture(drawProp('foam', { color: '#ffffff' }), { at: [90, -50], size: 190, hidden }),
    after_13: picture(tooth('#ffffff', '#d5def0'), { ...TOOTH, hidden }),
    before_3: group(
      {
        hole2: picture(
          drawing(() => oval(0, 0, 46, 36, '#6b3d4c')),
          {},
        ),
        peeps: picture('icon:bug', { at: [0, 4], size: 50, has: [wiggles] }),
        notes: picture('notes', { at: [70, 60], size: 80 }),
      },
      { at: [90, -50] },
    ),
    from3to7: group(
      {
        hole3: picture(flat),
        before_5: picture('sofa', { at: [20, 18], size: 92 }),
        before_7: picture('icon:bug', { at: [22, -4], size: 78, has: [wiggles] }),
        before_6: picture(dark),
      },
      { at: [90, -50], hidden },
    ), // whoever fills the tooth first still has to get him out
    from13to14: picture('drops', { at: [90, -210], size: 150, hidden }),
    after_15: picture('sparkles', { at: [200, 80], size: 150, hidden }),
    before_lose: group({
      after_6: group(
        {
          // Whoever numbs the tooth first only hears it go.
          before_9: group({
            from7to9: group(
              {
                bye: picture('icon:bug', { at: [-46, 10], size: 70 }),
                bag: picture('suitcase', { at: [20, 0], size: 80 }),
              },
              { at: [300, -300], hidden },
            ),
          }),
        },
        { hidden },
      ),
      before_6: group({
        // In the dark it is still there.
        after_7: group(
          {
            stays: picture('icon:bug', { at: [22, -4], size: 78, has: [wiggles] }),
            unlit: picture(dark),
          },
          { at: [90, -50], hidden },
        ),
      }),
    }),
    from2to16: picture(opener, { at: [-253, -136], size: 86, hidden }),
    after_lose: group(
      {
        hall: picture(flat),
        couch: picture('sofa', { at: [30, 12], size: 100 }),
        tenant: picture('icon:bug', { at: [-36, 2], size: 84, has: [wiggles] }),
        party: picture('notes', { at: [76, 76], size: 90 }),
      },
      { at: [90, -50], hidden },
    ),
    boyArea: area([190, 330], { at: [-250, -190] }),
    tooth: area([380, 480], { at: [90, -110] }),
  },
});
