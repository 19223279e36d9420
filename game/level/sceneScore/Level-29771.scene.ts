// He walks his girlfriend home, and somebody tries his luck with her at every corner: a
// poet, a hairdo, a zombie, a singer up a tree. Her father has followed them all the way, behind a newspaper.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, together, touched } from './makeOver.scene.ts';

/**
 * Marks what waits unseen: things in a hand, the jet of water, the phone box, and the corners from
 * `scene2` to `scene6`. `scene1` goes without it, being the first corner he comes to.
 */
const hidden = true;
/**
 * What a rival can do at a corner, named alike for them all so that the cues read the same: `pao`
 * when he gives up, `ti` when he kicks. The kick has `loop: false`, as it sends the boyfriend
 * flying once. People who need more spread this first and write their own acts after it, because
 * in an object literal the later key wins; put the spread last and the hairdo would get the plain
 * `pao` back, with his wig on.
 */
const goes = {
  animation: 'idle',
  pao: { motion: 'leave', mood: 'scared' },
  ti: { motion: 'kick', mood: 'angry', view: 'left', loop: false },
  nu: { motion: 'stomp', mood: 'angry' },
} as const;
/**
 * Where a rival stands, on the same ground line, -395, as the boyfriend. The 215 is also the x of
 * the `ta_talk` bubble, so the words hang over whoever is there. The singer and the two bandits
 * have places of their own.
 */
const HIS = { at: [215, -395], scale: 0.9 } as const;
/** Out of the picture, and there again at the next corner. */
const KICKED = { x: -620, does: 'fei' } as const;
/**
 * The -50 repeats the x at which `game` places `nan` and at which `nan_talk` hangs, so the three
 * have to move together. The view is 740 wide about 0, which puts its left edge at -370; the -620
 * of `KICKED` is 250 beyond that. Setting `animation` matters as much as the place, or he would
 * come back still reeling from the kick.
 */
const HERE = { x: -50, does: 'animation' } as const;
/**
 * Makes `{ scene2: { nan: HERE }, scene3: { nan: HERE }, scene6: { nan: HERE } }` to be spread
 * into the cues. The fourth and fifth corners have cues of their own that say `nan: HERE`
 * themselves. So does the `scene2` written after the spread: it replaces the whole entry and
 * doesn't merge with it, so without its own `nan` a kicked man would be missing at the second
 * corner.
 */
const backAgain = Object.fromEntries([2, 3, 6].map(scene => [`scene${scene}`, { nan: HERE }]));

/** Of water, up to the microphone of him who sings in the tree. */
const jet = drawing(
  () => line('0,139 56,64 89,0', '#8fdcff', 13) + line('0,139 56,64 89,0', '#e3f7ff', 5),
  () => ({ x: -8, y: -8, width: 105, height: 155 }),
);
/**
 * Serves for four figures, `nan` on the way and `nan2`, `nan3` and `nan4` in the opening and at
 * the end, so a change here shows in all of them. The phone and the pistol share his right hand
 * and come out only through the acts that name them, `da` and `she`; `ji` is both the phone's slot
 * and the angry act for a wrong card. What a card puts on him is not listed here: the level clears
 * it when a line beginning with `scene` is cued.
 */
const man = person('man', {
  color: 'red',
  mood: 'worried',
  slots: {
    ji: { icon: 'mobile-phone', at: 'handRight', size: 60, hidden },
    qiang: { icon: 'water-pistol', at: 'handRight', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    she: { motion: 'give', mood: 'smug', shows: ['qiang'] },
    xiao: { motion: 'handsOnHips', mood: 'smug' },
    ji: { motion: 'stomp', mood: 'angry' },
    da: { motion: 'phone', mood: 'worried', shows: ['ji'] },
    ding: { motion: 'still', mood: 'shocked' },
    fei: { motion: 'hit', mood: 'dizzy' },
    hun: { motion: 'float', mood: 'asleep' },
    pao: { motion: 'run', mood: 'angry' },
    gui: { motion: 'bow', mood: 'scared' },
  },
});
/**
 * Tea and phone are held in the same hand, so `da` has to hide `cha` while it shows `ji`. In the
 * opening she phones at `10001`, and the cue for `10002` sets her back to `animation`, which
 * brings the tea again. She too stands in four places, and the clapping is used for `nv3`, at her
 * door.
 */
const lady = person('woman', {
  hair: 'long',
  hairColor: 'black',
  color: 'sky',
  mood: 'bored',
  slots: {
    cha: { icon: 'bubble-tea', at: 'handRight', size: 70 },
    ji: { icon: 'mobile-phone', at: 'handRight', size: 60, hidden },
  },
  acts: {
    animation: { motion: 'drink', mood: 'bored' },
    da: { motion: 'phone', mood: 'bored', shows: ['ji'], hides: ['cha'] },
    xiao: { motion: 'clap', mood: 'joy' },
  },
});
/**
 * His cues show how the keys are built: a card's name means its first line, and `_2` or `_3` a
 * later one. With `qingshu` the boyfriend speaks first and the poet answers, so `qingshu_2` lets
 * him leave on his own goodbye. The bat and the stone pair his kick with `KICKED` on their second
 * line, so that kick and flight happen together.
 */
const poet = person('scholar', {
  mood: 'love',
  slots: { shi: { icon: 'scroll', at: 'handLeft', size: 90 } },
  acts: goes,
});
/**
 * His hair is a wig in the slot `fa`, and `hair: 'none'` is what is left when it blows off. The
 * fan takes three lines: on the first he enjoys the breeze, `fengshan_2` sets `tu` and the wig is
 * gone, and `fengshan_3` sets `pao`. Both acts have to hide `fa`, or he would have it on again as
 * he runs. His kick keeps it, since the rose and the water don't cost him his hair.
 */
const hairdo = person('man', {
  hair: 'none',
  color: 'gold',
  mood: 'smug',
  slots: { fa: { icon: 'draw:wig', at: 'head', size: 130, dy: 70 } },
  acts: {
    ...goes,
    pao: { motion: 'leave', mood: 'scared', hides: ['fa'] },
    tu: { motion: 'coverEars', mood: 'shocked', hides: ['fa'] },
  },
});
/**
 * He needs nothing beyond the shared acts. The right card, `binghao`, sends him off on its second
 * line; the third is hers, about robbers ahead, and prepares for the phone, which is shown with
 * `scene4`.
 */
const rich = person('boss', { slots: { biao: { icon: 'money-bag', at: 'handLeft', size: 90 } }, acts: goes });
/**
 * Here the right card doesn't drive the rival away. `huangfu` sets `ding` on its first line, and
 * he stays, asleep under the talisman that this act brings out. The wrong cards differ too, as
 * nobody is kicked: garlic sends him home for vinegar, and rice makes him stomp while the
 * boyfriend floats. `nuomi_2` then moves the boyfriend to -550, out of view, and `scene5` fetches
 * him back.
 */
const zombie = person('undead', {
  mood: 'love',
  slots: { talisman: { look: 'talisman', hidden } },
  acts: { ...goes, ding: { motion: 'still', mood: 'asleep', shows: ['talisman'] } },
});
/**
 * Replaces the shared `animation`, so that he sings from the start where the others idle. No cue
 * sends him away: the aimed shot leaves him shocked, with the jet shown on that line and hidden on
 * the next. He sits at y -90 in the tree, so for the saw `dianju_2` first has to bring him down to
 * -395, the boyfriend's own ground, before the kick makes sense.
 */
const singer = person('man', {
  hair: 'messy',
  hairColor: 'blonde',
  color: 'black',
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 90 } },
  acts: {
    ...goes,
    animation: { motion: 'talk', mood: 'love' },
    shi: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * A function, because two of them wait at the last crossing, alike but for the colour. On `zhua`
 * both get the chains in the same cue that shows the police. Before that only the black one,
 * `ren7`, acts: all three cards of this step end in his kick, as the step is `hopeless` and can be
 * passed well only by the arrest.
 */
const bandit = (color: 'black' | 'purple') =>
  person('thief', {
    color,
    mood: 'evil',
    slots: { kao: { look: 'chains', hidden } },
    acts: { ...goes, zhua: { motion: 'still', mood: 'cry', shows: ['kao'] } },
  });
/**
 * Appears as himself only in the hallway, as `ba`, hidden until `home2`. On the way he is the
 * separate `reader`, whose newspaper covers his face; here it is down in his hand. The arrest
 * hides `bao`, so he is gone from the crossing before he turns up at the door, where `home4` makes
 * him point.
 */
const father = person('oldMan', {
  color: 'navy',
  mood: 'angry',
  slots: { bao: { icon: 'newspaper', at: 'handLeft', size: 96 } },
  acts: { animation: { motion: 'crossArms', mood: 'angry' }, zhi: { motion: 'point', mood: 'angry' } },
});

/** At every corner, and nobody looks at him. */
const reader = person('oldMan', {
  color: 'navy',
  slots: { bao: { icon: 'newspaper', at: 'face', size: 150, dy: 34, z: 99 } },
});

/**
 * Step n is played in front of `scene` n, and the numbers tie the parts together: 14 is the call,
 * in `extras`, in the cue that makes him phone and in the level's `CALL`, while 6 is its `LAST`.
 * Neither pistol nor telescope is enough in the tree; alone each earns a kick, and joined they
 * make `jingzhun`. The hallway `daojia` is made ready as early as `scene2`, so that a win and a
 * loss both find it there. On a win the level puts `louxia` before it, and `home` swaps them back.
 */
export default makeOverScene({
  id: 29771,
  name: '离我女友远点',
  title: '送女友回家，劝走搭讪的',
  closes: 'home4',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nan_talk: { at: [-50, 75] },
    nv_talk: { at: [-245, 55], who: ['nv1', 'nv3', 'nv'] },
    ta_talk: {
      at: [215, 75],
      tail: 'right',
      who: ['ta0', 'ren1', 'ren2', 'ren3', 'ren5', 'ren7'],
      mood: 'happy',
    },
    bao_talk: { at: [82, 0], who: 'bao' },
    shu_talk: { at: [165, 215], tail: 'right', voice: 'man', mood: 'happy' },
    ba_talk: { at: [215, 60], tail: 'right', mood: 'angry' },
  },
  vain: {
    nvBox: ['nv_talk', '我喝奶茶呢，你忙你的'],
    bao: ['bao_talk', '我看报，碰巧也走这条路'],
  },
  lines: {
    '10001': ['nv_talk', '喂，来接我吧，路上老有人搭话'],
    '10002': ['ta_talk', '美女，我送你，我腿长'],
    '10003': ['nv_talk', '我男朋友腿也长，还专治收过路费的'],
    '10004': ['', '他气得踢了一脚，鞋飞了八条街'],
    '10005': ['nan_talk', '哪来的鞋，又有人搭话了'],
    '10006': ['nan_talk', '等着，我送你回家'],
    no_14: ['nv_talk', '他睡了，前面还有劫道的，没报警呀'],
    busy: ['nan_talk', '警察还在劝前面那位，靠我自己了'],
    zhua: ['nan_talk', '警察叔叔，就是他俩'],
    zhua2: ['ta_talk', '你什么时候报的警'],
    near: ['', '过了最后一个路口，就是她家'],
    home: ['', '终于到家，一路上谁也没搭上话'],
    home2: ['ba_talk', '小伙子，离我女儿远点'],
    home3: ['nan_talk', '叔叔，我送她回家'],
    home4: ['ba_talk', '知道，我跟了你们八条街'],
    lose: ['nv_talk', '他们几个建了个群，把你拉进去了'],
    lose2: ['nan_talk', '我怎么还成群主了'],
  },
  extras: [
    {
      id: 14,
      tips: '点击手机报警',
      says: ['nan_talk', '喂，警察叔叔，前面路口有劫匪'],
    },
  ],
  steps: [
    {
      asks: ['ta_talk', '写了一麻袋诗，就没人回过我一封'],
      cards: {
        qingshu: [
          '情书',
          'icon:love-letter',
          [
            ['nan_talk', '大哥，这是我写给你的'],
            ['ta_talk', '家里还炖着汤，告辞'],
          ],
          { icon: 'love-letter', at: 'handRight', size: 80 },
        ],
        qiubang: [
          '棒球棍',
          'baseballBat',
          [
            ['nan_talk', '走你'],
            ['ta_talk', '写诗的都练过，走你'],
          ],
          { icon: 'draw:baseballBat', at: 'handRight', size: 130 },
        ],
        shitou: [
          '石头',
          'stone',
          [
            ['nan_talk', '接着'],
            ['ta_talk', '接住了，还你一脚'],
          ],
          { icon: 'draw:stone', at: 'handRight', size: 80 },
        ],
      },
    },
    {
      asks: ['ta_talk', '美女，快看我这发型，趁没风'],
      cards: {
        fengshan: [
          '电风扇',
          'fan',
          [
            ['ta_talk', '好凉快'],
            ['ta_talk', '等等，我的头发呢'],
            ['ta_talk', '别看，都别看'],
          ],
          { icon: 'draw:fan', at: 'handRight', size: 110 },
        ],
        meigui: [
          '玫瑰',
          'icon:rose',
          [
            ['nan_talk', '她喜欢这个'],
            ['ta_talk', '谁要男人送的花'],
          ],
          { icon: 'rose', at: 'handRight', size: 90 },
        ],
        shui: [
          '一桶水',
          'icon:bucket',
          [
            ['nan_talk', '凉快凉快'],
            ['ta_talk', '这发型怕风，更怕水'],
          ],
          { icon: 'bucket', at: 'handRight', size: 100 },
        ],
      },
    },
    {
      asks: ['ta_talk', '小姐，坐我的车，借钱的吓不走我'],
      cards: {
        binghao: [
          '病号服',
          outfit('pyjamas', { color: 'sky' }),
          [
            ['nan_talk', '医院说，谁搭话谁结账'],
            ['ta_talk', '我不认识你们，真不认识'],
            ['nv_talk', '听说前头有劫道的，我有点怕'],
          ],
          { wear: 'pyjamas', color: 'sky' },
        ],
        baidagua: [
          '白大褂',
          'icon:lab-coat',
          [
            ['nan_talk', '我看看你哪不舒服'],
            ['ta_talk', '我哪都舒服，你躺下'],
          ],
          { wear: 'doctor' },
        ],
        tiqian: [
          '提钱',
          'banknotes',
          [
            ['nan_talk', '借我五万'],
            ['ta_talk', '借钱的我见多了，再见'],
          ],
          { icon: 'draw:banknotes', at: 'handRight', size: 80 },
        ],
      },
    },
    {
      asks: ['ta_talk', '小姐姐，我额头空空，一起蹦吗'],
      tips: '点击手机报警，|选“黄符”',
      after: [14],
      cards: {
        huangfu: [
          '黄符',
          'talisman',
          [
            ['nan_talk', '哥，你快递到了，签收一下'],
            ['nv_talk', '站着睡着了，还挺乖'],
          ],
        ],
        dasuan: [
          '大蒜',
          'icon:garlic',
          [
            ['nan_talk', '怕了吧'],
            ['ta_talk', '光有蒜呀，我回家拿醋'],
          ],
          { icon: 'garlic', at: 'handRight', size: 80 },
        ],
        nuomi: [
          '糯米',
          'rice',
          [
            ['ta_talk', '浪费粮食，你的魂我没收了'],
            ['nv_talk', '你的魂先回家了，人呢'],
          ],
          { icon: 'draw:rice', at: 'handRight', size: 90 },
        ],
      },
    },
    {
      asks: ['shu_talk', '听我唱歌吧，这么高谁也够不着'],
      tips: '拖动水枪到望远镜，|选“精准射击”',
      cards: {
        shuiqiang: [
          '水枪',
          'icon:water-pistol',
          [
            ['nan_talk', '太远了，滋了自己一脸'],
            ['shu_talk', '话筒湿了，你赔，看鞋'],
          ],
          { look: 'wet' },
        ],
        miaozhun: [
          '望远镜',
          'icon:telescope',
          [
            ['nan_talk', '看清楚了，坏了，他还挺帅'],
            ['shu_talk', '偷看要买票，看鞋'],
          ],
          { icon: 'telescope', at: 'handRight', size: 100 },
        ],
        dianju: [
          '锯子',
          'icon:carpentry-saw',
          [
            ['nan_talk', '给我下来'],
            ['shu_talk', '下来了，踩着你下来的'],
          ],
          { icon: 'carpentry-saw', at: 'handRight', size: 110 },
        ],
      },
      of: ['shuiqiang', 'miaozhun'],
      made: {
        jingzhun: [
          '精准射击',
          together('icon:water-pistol', 'icon:telescope'),
          [
            ['shu_talk', '咕噜咕噜，话筒进水了'],
            ['nv_talk', '快到家了，最凶的还在后面'],
          ],
        ],
      },
    },
    {
      asks: ['ta_talk', '留下过路费，再加个好友'],
      hopeless: true,
      cards: {
        gunzi: [
          '棒球棍',
          'baseballBat',
          [
            ['nan_talk', '看棍'],
            ['ta_talk', '会打球呀，那你当球'],
          ],
          { icon: 'draw:baseballBat', at: 'handRight', size: 130 },
        ],
        zhuantou: [
          '砖头',
          'brick',
          [
            ['nan_talk', '看砖'],
            ['ta_talk', '连人带砖，一块走'],
          ],
          { icon: 'draw:brick', at: 'handRight', size: 90 },
        ],
        shuiqiang2: [
          '水枪',
          'icon:water-pistol',
          [
            ['nan_talk', '滋'],
            ['ta_talk', '哈哈，痒，下去吧你'],
          ],
          { icon: 'water-pistol', at: 'handRight', size: 90 },
        ],
      },
    },
  ],
  cues: {
    '10001': { nv1: 'da' },
    '10002': { nv1: 'animation' },
    '10004': { ta0: 'ti' },
    '10005': { kaichang1: false, kaichang2: true },
    '10006': { nan2: 'pao' },
    ...backAgain,
    // However it ends, it ends there.
    scene2: { nan: HERE, kaichang2: false, daojia: true },
    qingshu_2: { ren1: 'pao' },
    qiubang_2: { ren1: 'ti', nan: KICKED },
    shitou_2: { ren1: 'ti', nan: KICKED },
    fengshan_2: { ren2: 'tu' },
    fengshan_3: { ren2: 'pao' },
    meigui_2: { ren2: 'ti', nan: KICKED },
    shui_2: { ren2: 'ti', nan: KICKED },
    binghao_2: { ren3: 'pao' },
    baidagua_2: { ren3: 'ti', nan: KICKED },
    tiqian_2: { ren3: 'ti', nan: KICKED },
    scene4: { nan: HERE, shouji: true },
    '4': { nan: 'animation' },
    '14': { nan: 'da' },
    huangfu: { ren5: 'ding' },
    dasuan_2: { ren5: 'pao' },
    nuomi: { ren5: 'nu', nan: 'hun' },
    nuomi_2: { ren5: 'pao', nan: { x: -550 } },
    scene5: { shouji: false, nan: HERE },
    shuiqiang_2: { ren6: 'ti', nan: KICKED },
    miaozhun_2: { ren6: 'ti', nan: KICKED },
    jingzhun: { nan: 'she', ren6: 'shi', shuizhu: true },
    jingzhun_2: { nan: 'xiao', shuizhu: false },
    dianju_2: { ren6: { y: -395, does: 'ti' }, nan: KICKED },
    zhua: { bao: false, jingcha: true, ren7: 'zhua', ren7_2: 'zhua', nan: 'xiao' },
    right: { nan: 'xiao' },
    wrong: { nan: 'ji' },
    gunzi_2: { ren7: 'ti', nan: KICKED },
    zhuantou_2: { ren7: 'ti', nan: KICKED },
    shuiqiang2_2: { ren7: 'ti', nan: KICKED },
    home: { louxia: false, daojia: true },
    home2: { ba: true, nan3: 'ding' },
    home3: { nan3: 'gui' },
    home4: { nv3: 'xiao', ba: 'zhi' },
    lose: { nv3: 'xiao', nan: HERE },
    lose2: { nan3: 'ding' },
  },
  game: {
    scene1: group({ street: picture(backdrop('street', 'evening')), ren1: figure(poet, HIS) }),
    scene2: group({ park: picture(backdrop('park', 'evening')), ren2: figure(hairdo, HIS) }, { hidden }),
    scene3: group(
      {
        hospital: picture(backdrop('hospitalCorridor', 'evening')),
        // Somebody who is stingy had better not know a patient.
        pai: picture(
          ground('#fff6d8', { size: [290, 74] }).art!,
          { at: [-80, 330], size: [290, 74] },
          { zi: words('谁陪病人，谁交钱', { letters: 32, color: '#c8372d' }) },
        ),
        ren3: figure(rich, HIS),
      },
      { hidden },
    ),
    scene4: group({ village: picture(backdrop('village', 'night')), ren5: figure(zombie, HIS) }, { hidden }),
    scene5: group(
      {
        forest: picture(backdrop('forest', 'night')),
        shu: picture('tree', { stands: [185, -400], size: 330 }),
        ren6: figure(singer, { at: [185, -90], scale: 0.55 }),
        shuizhu: picture(jet, { at: [218, -28], hidden }),
      },
      { hidden },
    ),
    scene6: group(
      {
        crossing: picture(backdrop('street', 'night')),
        jingcha: group(
          {
            che: picture(drawProp('policeCar'), { stands: [60, -290], size: 440 }),
            jing: figure(person('policeman', { acts: { animation: 'idle' } }), { at: [70, -330], scale: 0.86 }),
          },
          { hidden },
        ),
        ren7_2: figure(bandit('purple'), { at: [312, -360], scale: 0.8 }),
        ren7: figure(bandit('black'), { at: [200, -395], scale: 0.88 }),
      },
      { hidden },
    ),
    bao: figure(reader, { at: [82, -295], scale: 0.5 }),
    nv: figure(lady, { at: [-245, -395], scale: 0.86 }),
    nan: figure(man, { at: [-50, -395], scale: 0.9 }),
    scene0: group({
      kaichang1: group({
        shop: picture(backdrop('shop')),
        nv1: figure(lady, { at: [-245, -395], scale: 0.86 }),
        ta0: figure(
          person('man', {
            hair: 'slick',
            color: 'purple',
            shoeColor: 'grey',
            mood: 'smug',
            acts: { ...goes, ti: { ...goes.ti, hides: ['shoes'] } },
          }),
          HIS,
        ),
      }),
      kaichang2: group(
        {
          ktv: picture(backdrop('livingRoom', 'evening')),
          nan2: figure(man, { at: [-50, -395], scale: 0.9 }),
          xie: picture('icon:running-shoe', { at: [80, -420], size: 90 }),
          xie2: picture('icon:running-shoe', { at: [180, -370], size: 90, angle: 50 }),
        },
        { hidden },
      ),
      louxia: group(
        {
          cun: picture(backdrop('village', 'night')),
          bao2: figure(reader, { at: [82, -295], scale: 0.5 }),
          nv4: figure(lady, { at: [-245, -395], scale: 0.86 }),
          nan4: figure(man, { at: [-50, -395], scale: 0.9, starts: 'xiao' }),
        },
        { hidden },
      ),
      daojia: group(
        {
          lou: picture(backdrop('hallway', 'evening')),
          nv3: figure(lady, { at: [-205, -395], scale: 0.86 }),
          nan3: figure(man, { at: [-30, -395], scale: 0.9 }),
          ba: figure(father, { at: [230, -395], scale: [-0.88, 0.88], hidden }),
        },
        { hidden },
      ),
    }),
  },
  boxes: {
    nvBox: touched([130, 300], { at: [-245, -210] }),
    shouji: touched('icon:mobile-phone', { at: [85, -375], size: 84, hidden }),
  },
});
