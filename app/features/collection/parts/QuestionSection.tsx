/*
 * Draws one section of an inspection and turns each question into the inputs for its kind.
 * `QuestionSection` picks the questions to draw by `isAsked`, and `Ask` hands each to the right
 * control. The answers are not kept here: typed ones are bound through `field`, while choices,
 * tags and photos go up through `onChange` and come back in `inspection`. The one state held here
 * is whether the sheet of categories is open.
 */
import { Divider } from 'app/components/Divider';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { missingPhoto } from 'app/components/form/showFormError';
import { starred } from 'app/components/form/starred';
import { TagRow } from 'app/components/form/TagRow';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { TagSheet } from 'app/components/pickers/TagSheet';
import { SectionCard } from 'app/components/record/SectionCard';
import { required } from 'app/features/config/personRules';
import { isSameId } from 'framework/core/ids';
import type { FieldProps } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { type Inspection, isAsked, propsFor, slotOf } from '../inspection';
import { categories, categoriesAsked } from '../inspectionQuestions';
import { NO, type Photos, type Question, rulesOf, type Section, YES, type YesNo } from '../questionKinds';

interface Asking {
  inspection: Inspection;
  /** Binds a typed answer. */
  field: (key: string) => FieldProps;
  /**
   * Takes a function of the inspection held at that moment and returns just the parts that change.
   * Photos can arrive late, and a change built on the inspection as last drawn could undo what was
   * entered meanwhile.
   */
  onChange: (change: (held: Inspection) => Partial<Inspection>) => void;
}

interface QuestionSectionProps extends Asking {
  section: Section;
  /** Stands before the questions. */
  children?: ReactNode;
}

/**
 * A section of an inspection's questions; nothing shows while none of them is asked. Photos stay behind the
 * scenes then, so that those on their way arrive.
 */
export function QuestionSection({ section, children, ...asking }: QuestionSectionProps) {
  const [choosing, setChoosing] = useState(false);
  // Goes by the form's current texts, so a changed choice shows or hides questions at once.
  const asked = section.questions.filter((question) => isAsked(question, asking.inspection.texts));
  // Undefined unless the section has a categories question that is asked; then both the button and
  // the sheet are left out.
  const sheet = asked.find(({ kind }) => kind === 'categories');
  const isHidden = !asked.length && !children;
  // Looks at all questions, not just those asked, because photo questions are drawn in either
  // case.
  const hasPhotos = section.questions.some(({ kind }) => kind === 'photos');
  // The state hook has to stay above this return, since React needs the same hooks on each render.
  if (isHidden && !hasPhotos) return null;
  return (
    <View style={isHidden && styles.hidden}>
      <SectionCard
        label={starred(section.title, hasPhotos || !!sheet)}
        contentStyle={hasPhotos && styles.sideBySide}
        operations={sheet && [{ text: sheet.label, onPress: () => setChoosing(true) }]}
      >
        {children}
        {(hasPhotos ? section.questions : asked).map((question, place) => (
          <Fragment key={question.kind === 'photos' ? slotOf(question) : question.key}>
            {(place > 0 || !!children) && question.kind !== 'photos' && <Divider />}
            <Ask question={question} {...asking} />
          </Fragment>
        ))}
      </SectionCard>
      {sheet && (
        <TagSheet
          title="请选择出样的品类"
          visible={choosing}
          data={categories}
          defaultValue={asking.inspection.categories}
          onClose={() => setChoosing(false)}
          onOk={(chosen) => {
            setChoosing(false);
            // Replaces the list and leaves `texts` alone. A number typed for a category that is no
            // longer chosen may stay there; `pack` goes by the list and doesn't store it.
            asking.onChange(() => ({ categories: chosen }));
          }}
        />
      )}
    </View>
  );
}

/**
 * Each answer is value and label in one, so the text on the button is the text that is stored.
 */
const yesOrNo = [YES, NO].map((answer) => ({ value: answer, label: answer }));

function Ask({ question, ...asking }: Asking & { question: Question }) {
  const { inspection, field, onChange } = asking;
  // The cases cover every kind but photos, so TypeScript narrows the default to `Photos`. A new
  // kind without a case of its own fails to compile there.
  switch (question.kind) {
    case 'yesNo':
      return <AskYesNo question={question} {...asking} />;
    case 'typed':
      return (
        <FloatingLabelInput
          holderText={question.label}
          type={question.type}
          maxLength={question.maxLength}
          fieldProps={{ ...field(question.key), rules: rulesOf(question) }}
        />
      );
    // `left` and `right` are fixed keys, which `unpack` fills and `pack` joins into one text. A
    // second question of this kind would share the same two inputs.
    case 'neighbours':
      return (
        <View style={styles.pair}>
          <View style={styles.half}>
            <FloatingLabelInput holderText={`${question.label} 左`} fieldProps={field('left')} />
          </View>
          <View style={styles.half}>
            <FloatingLabelInput holderText={`${question.label} 右`} fieldProps={field('right')} />
          </View>
        </View>
      );
    // The inputs follow the order of `categoriesAsked`, not that of choosing: with 洗碗机 chosen
    // first and 消毒柜 second, 消毒柜 still comes first. Each number is bound by its category's id,
    // where `pack` looks for it. The divider counts places after the filter, so none stands above
    // the first input.
    case 'categories':
      return (
        <CheckedPart problem={!inspection.categories.length && question.problem}>
          {!inspection.categories.length && <Text style={styles.none}>还没有选择品类</Text>}
          {categoriesAsked
            .filter(({ id }) => inspection.categories.some((chosen) => isSameId(chosen.id, id)))
            .map(({ id, name }, place) => (
              <Fragment key={id}>
                {place > 0 && <Divider />}
                <FloatingLabelInput
                  holderText={`${name}出样数量`}
                  type="count"
                  maxLength={20}
                  fieldProps={{ ...field(id), rules: [required(`请输入${name}的出样数量`)] }}
                />
              </Fragment>
            ))}
        </CheckedPart>
      );
    // The choices come from the stored text in `texts.props`, which choosing doesn't change. An
    // aid that just this record names therefore stays on offer after it is deselected.
    case 'props':
      return (
        <TagRow
          label={question.label}
          missing={!inspection.props.length && question.problem}
          hint="请选择店内使用的道具"
          title="请选择店内使用的道具"
          data={propsFor(inspection.texts)}
          value={inspection.props}
          onChange={(props) => onChange(() => ({ props }))}
        />
      );
    default:
      return <AskPhotos question={question} {...asking} />;
  }
}

function AskYesNo({ question, inspection, field, onChange }: Asking & { question: YesNo }) {
  const { key, label, problem, more } = question;
  // Undefined and an empty text both count as unanswered. The follow-up input appears when the
  // answer equals `when`: YES for `hasOtherBrand`, which asks for the brand's name, but NO for
  // `displayNewItem`, which asks for the reason.
  const answer = inspection.texts[key];
  return (
    <>
      <ChoiceRow
        label={label}
        options={yesOrNo}
        value={answer}
        missing={!answer && problem}
        onChange={(chosen) => onChange(({ texts }) => ({ texts: { ...texts, [key]: chosen } }))}
      />
      {more && answer === more.when && (
        <>
          <Divider />
          <FloatingLabelInput
            holderText={more.label}
            maxLength={200}
            fieldProps={{ ...field(more.key), rules: [required(more.problem)] }}
          />
        </>
      )}
    </>
  );
}

function AskPhotos({ question, inspection, onChange }: Asking & { question: Photos }) {
  const { label, most, part, problem } = question;
  const slot = slotOf(question);
  // A question that isn't asked reports no problem, however few photos it has, while its grid
  // stays mounted. With `hasOtherBrand` at NO, `images4` is thus hidden and doesn't count as
  // missing.
  const asked = isAsked(question, inspection.texts);
  return (
    <View style={part && styles.half}>
      <CheckedPart problem={asked && !inspection.photos[slot]?.length && missingPhoto(problem)}>
        <View style={styles.photos}>
          {part && <Text style={styles.caption}>{label}</Text>}
          <PhotoGrid
            title={label}
            images={inspection.photos[slot]}
            max={most}
            tips={most > 1}
            ossPath="store-data_"
            hideLibraryButton
            hidden={!asked}
            viewable
            onChangeFile={(list) => onChange(({ photos }) => ({ photos: { ...photos, [slot]: list } }))}
          />
        </View>
      </CheckedPart>
    </View>
  );
}

const styles = createStyles({
  hidden: { display: 'none' },
  pair: { flexDirection: 'row' },
  half: { width: '50%' },
  photos: { paddingHorizontal: 12 },
  none: { padding: 12, fontSize: 14, lineHeight: 20, color: theme.gray },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap' },
  caption: {
    marginTop: 10,
    fontSize: 12,
    lineHeight: 18,
    color: theme.color_text_secondary,
  },
});
