// The stories: levels in a row that tell a tale, in the words of a neighbour.
// His line leads to its own level and never speaks of the one before, so a new level can join between any two. It has
// room for nine characters before the comma, and nine behind it.

import type { LevelScene } from './kit/scene.ts';

interface Section {
  readonly level: number;
  readonly name: string;
  readonly lead: string;
}

const MILK_TEA_BRIDE: readonly Section[] = [
  { level: 27454, name: '小哥笑了', lead: '奶茶小哥冲她笑了，她把奶茶塞给我就跑' },
  { level: 26428, name: '今晚有约', lead: '小哥约她吃晚饭，她从早上就开始洗头' },
  { level: 27526, name: '谁都来掺一脚', lead: '头一回正经约会，一路上全是怪人' },
  { level: 27562, name: '前男友也来', lead: '同学会她本来不去，看完名单又去了' },
  { level: 25693, name: '两个求婚的', lead: '跑车和单车都来了，都说要娶她' },
  { level: 27523, name: '奶奶说了算', lead: '出嫁这天，奶奶翻出一箱老规矩' },
  { level: 23060, name: '全楼走错门', lead: '全楼都来看新娘，看完没一个走对门' },
  { level: 27449, name: '轿子里有人', lead: '花轿抬到楼下，里面已经坐了一个' },
  { level: 22139, name: '新郎看镜头', lead: '拍合影了，新郎站到伴娘边上' },
  { level: 29526, name: '鸡腿少了六只', lead: '喜酒少了六只鸡腿，先说好不是我' },
  { level: 27181, name: '五星级蜜月', lead: '蜜月说好住五星级，星星倒是真有五颗' },
  { level: 30455, name: '火锅打三折', lead: '火锅打三折，他俩比老板到得早' },
  { level: 30806, name: '剪刀在哪呢', lead: '小两口过日子，找不着就再买一个' },
  { level: 26791, name: '他听不见洗碗', lead: '小哥耳朵挺灵，就听不见洗碗俩字' },
  { level: 29531, name: '爸爸先考试', lead: '娃要上幼儿园了，老师说先考考爸爸' },
];

const GHOST_FLATMATE: readonly Section[] = [
  { level: 24494, name: '嫌房子太干净', lead: '新来的姑娘看房，嫌屋里太亮太干净' },
  { level: 26858, name: '下楼当锻炼', lead: '对门不想跟她住，轮着吓她下楼' },
  { level: 25481, name: '镜子里有人', lead: '她从来照不出影子，镜子里却有个人' },
  { level: 25473, name: '十点准时响', lead: '每晚十点地板响，这事我可不敢说' },
  { level: 30916, name: '三百岁应届生', lead: '她出门找工作，得先学会像个活人' },
  { level: 29575, name: '没一个喘气的', lead: '她当上了班主任，全班没一个喘气的' },
  { level: 30092, name: '一夜涨粉八千', lead: '网红上门拍凶宅，她头一回化全妆' },
  { level: 25477, name: '对象不开视频', lead: '室友阿强网恋了，姑娘只在半夜上线' },
  { level: 25865, name: '约好晒太阳', lead: '隔壁搬来吸血鬼，有人约她晒太阳' },
  { level: 29747, name: '闺蜜来了双份', lead: '闺蜜来家里过夜，每位都来了两个' },
  { level: 30089, name: '后座多一位', lead: '她上下班都打车，就是从来不付钱' },
  { level: 30171, name: '跑了八圈', lead: '小鬼们晚上练跑步，就缺个领跑的' },
  { level: 27766, name: '小哥哥等等我', lead: '她也报了长跑，前头那位跑得真快' },
  { level: 23969, name: '优秀员工', lead: '一百块租三室一厅，中介签完字就跑' },
  { level: 29364, name: '物业忙坏了', lead: '名声传开了，楼里住满了老姐妹' },
];

const CONSORT_RESIGNS: readonly Section[] = [
  { level: 27377, name: '钱匣子空了', lead: '她一文钱没有，全宫都来找她要' },
  { level: 28278, name: '皇上批了四个字', lead: '辞职信找人代写，不会的字全画了画' },
  { level: 27684, name: '假人替我上班', lead: '早上六点点名，站着的全是假人' },
  { level: 27211, name: '集体请病假', lead: '皇上要开演唱会，她头一个请病假' },
  { level: 29239, name: '就尝一小口', lead: '皇上有杯好奶茶，她说这算加班费' },
  { level: 28202, name: '二十道工作餐', lead: '食堂倒是挺好的，就是老送错桌' },
  { level: 26756, name: '行李装不下', lead: '收拾行李才发现，一柜子全是工作服' },
  { level: 26497, name: '月钱不够赔', lead: '临走碰了下桌子，国宝就碎了一地' },
  { level: 29240, name: '演得真像', lead: '姐妹们吵了一天，说是舍不得她走' },
  { level: 30068, name: '肚子疼算理由', lead: '没有正经理由，谁也别想出宫门' },
  { level: 27850, name: '跟小王换了班', lead: '听说公司有双休，她跟小王换了换' },
  { level: 26654, name: '宫里觉太少', lead: '她回娘家歇两天，轿子换成了锄头' },
  { level: 29485, name: '皇上头天开张', lead: '皇上一个人没意思，出门摆了个摊' },
  { level: 27620, name: '回来拿东西', lead: '她说回宫拿件衣服，带了一队人' },
  { level: 29949, name: '最后一顿饭', lead: '散伙饭摆了好几桌，谁也不肯坐主位' },
];

const AUNTIE_DETECTIVE: readonly Section[] = [
  { level: 23968, name: '音响不见了', lead: '广场舞音响丢了，四十八位阿姨干站着' },
  { level: 29109, name: '某些人', lead: '大妈贴了张告示，全楼心里都有数' },
  { level: 25917, name: '太爷爷打喷嚏', lead: '二楼敲门没人应，墙上的画打了喷嚏' },
  { level: 29098, name: '一斤剩三只', lead: '菜场的虾越买越少，大妈借来一杆秤' },
  { level: 30927, name: '亲爱的急用钱', lead: '有人装闺蜜借钱，大妈让慢慢聊' },
  { level: 23976, name: '恭喜您中奖', lead: '隔壁中奖去海边，大妈闻着不对劲' },
  { level: 29528, name: '雪人出事了', lead: '雪人今早不在了，楼下围了一圈人' },
  { level: 26932, name: '一颗都没发芽', lead: '她种了一百颗瓜子，一颗都没出来' },
  { level: 29283, name: '冰箱前的人', lead: '冰箱夜里老有人，大妈说画下来看看' },
  { level: 23974, name: '谁家的味', lead: '电梯里一股怪味，十层楼停在十一层' },
  { level: 29347, name: '个个都是业主', lead: '半夜门铃响不停，都说自己住这楼' },
  { level: 23971, name: '垃圾桶红了', lead: '大明星也来报案，说有人翻她垃圾' },
  { level: 30805, name: '这是我表弟', lead: '有位大哥说没养狗，大妈捡起一撮毛' },
  { level: 28530, name: '所里遭了贼', lead: '派出所也丢东西，这回真得请大妈' },
  { level: 27891, name: '鸡蛋要紧', lead: '超市送免费鸡蛋，案子先放一放' },
];

interface Chapter {
  readonly Name: string;
  readonly Opening?: string;
  readonly Ending?: string;
  /** The words about a chapter that is still being made. */
  readonly Waiting?: string;
  readonly sections?: readonly Section[];
}

const STORIES: readonly Chapter[] = [
  {
    Name: '奶茶新娘',
    Opening: '楼上的小糖每天买三杯奶茶，她说是口渴',
    Ending: '小哥招了，第二杯一直是半价\n小糖招了，她从来不喝奶茶\n我也招了，这几年都是我喝的',
    sections: MILK_TEA_BRIDE,
  },
  {
    Name: '女鬼来合租',
    Opening: '楼上搬来个姑娘，\n进门从来不换鞋',
    Ending: '女鬼招了，她是这楼的房东\n我也招了，三百年没交房租\n难怪我的奶茶，从来不用加冰',
    sections: GHOST_FLATMATE,
  },
  {
    Name: '贵妃想辞职',
    Opening: '我认识一位贵妃，\n上了三年班，一天没歇过',
    Ending: '皇上准了，让她明天不用来\n贵妃问，那谁给您剥橘子\n皇上想了想，他也写了一封',
    sections: CONSORT_RESIGNS,
  },
  {
    Name: '大妈是神探',
    Opening: '楼里谁家少了根葱，\n大妈都知道在谁锅里',
    Ending: '案子都破了，就剩最后一件\n谁喝了大妈冰箱里的奶茶\n别看我，我就是个讲故事的',
    sections: AUNTIE_DETECTIVE,
  },
  { Name: '月老下岗了', Waiting: '红线缠成一团，他还在找头' },
];

const told = STORIES.flatMap(({ sections = [] }) => sections.map(({ level }) => level));

/** A story's levels are kept for it: no other list gives them away. */
export const isTold = (id: number): boolean => told.includes(id);

/** The chapters in their order. */
export const CHAPTERS = STORIES.map(({ sections: _, ...chapter }, i) => ({ plotType: i + 1, ...chapter }));

/** The sections of the chapters that are told already, by the names of their tables. */
export function sectionTables(levels: readonly LevelScene[]) {
  const unknown = told.find((id, i) => told.indexOf(id) !== i || !levels.some(level => level.id === id));
  if (unknown) throw new Error(`workshop/stories.ts names level ${unknown} twice, or it has no scene`);
  const rowsOf = (sections: readonly Section[]) =>
    sections.map(({ level, name, lead }, i) => ({
      id: i + 1,
      BaseID: -level,
      Name: name,
      Lead: lead.replace('，', '，\n'),
    }));
  return STORIES.flatMap(({ sections }, i) => (sections ? [[`plot${i + 1}`, rowsOf(sections)] as const] : []));
}
