/*
 * Draws one saved card with the plans it pays and the buttons that its rules allow. `rulesOf`
 * decides which plans and buttons appear, while `cardActions` and `planActions` supply the work
 * behind them, both with the same questions. Each piece of work on the card goes through `press`
 * before it reaches a button. A plan's own actions sit in a menu beside its name.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { filledWith } from '@/kit/button/button-styles';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { TitleCase } from '@/kit/text/case-types';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { press } from '@/shell/screen/press';
import { cardActions } from './card-actions';
import type { CardContext } from './card-context';
import { rulesOf } from './card-rules';
import { formatPlanName } from './debit-notices';
import { PaySummary } from './pay-summary';
import { PaymentKebabMenu } from './payment-kebab-menu';
import { planActions } from './plan-actions';
import { keyOf, type PaidPlan } from './plans';
import { useQuestions } from './questions';

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={16} height={16} />;

/** A saved card, the plans that it pays, and what the member can do with them. */
export function CardBlock(context: CardContext) {
  const { MSG_BTN_ADDED_OTHER_PLAN, BTN_ADD_AUTO_PAY, MSG_BTN_CHANGES_CARD, BTN_DELETE_CARD } =
    GlobalData.StringConstants;
  const { error } = useTheme().colors.semanticColors;
  const { card, found } = context;
  // `cardActions` calls `rulesOf` with the same card and the same findings, so the buttons shown
  // here and the work they start follow the same rules.
  const { changeable, canAddPlan, canBeginDebit, mustBeReplaced } = rulesOf(found, card);
  // One set of questions serves the card and its plans: both groups of actions open their notices
  // and choices through it.
  const questions = useQuestions();
  const { prefer, remove, replace } = cardActions(context, questions);
  const ofPlans = planActions(context, questions);
  // Several cards on a screen have buttons with the same text. Added to the label, this tells a
  // screen reader's user which card a button belongs to.
  const ofCard = `tarjeta ${card.nombreFranquicia} terminada en ${card.numMetodo}`;
  const button = (text: string, name: RegularIcons, work: () => Promise<void>) => (
    <Button
      text={text}
      aria-label={`${text}, ${ofCard}`}
      variant="outlined"
      caseType="noChange"
      endIcon={icon(name)}
      onPress={press(work)}
    />
  );

  // The last button is either replacing or deleting, never both: a card that `mustBeReplaced`
  // offers no way to delete it outright. The buttons for adding a plan and for beginning a debit
  // depend on rules of their own and may both be absent.
  return (
    <PaySummary
      cardNumber={card.numMetodo}
      entitie={card.nombreFranquicia}
      isChecked={card.idMetodoPago}
      onPressPreferred={press(prefer)}
    >
      {changeable.map((plan) => (
        <PlanBlock key={keyOf(plan)} plan={plan} actions={ofPlans} />
      ))}
      <View style={styles.buttons}>
        {canAddPlan && button(MSG_BTN_ADDED_OTHER_PLAN, 'Plus', ofPlans.addPlan)}
        {canBeginDebit && button(BTN_ADD_AUTO_PAY, 'Plus', ofPlans.beginDebit)}
        {mustBeReplaced ? (
          button(MSG_BTN_CHANGES_CARD, 'RightLeft', replace)
        ) : (
          <Button
            text={BTN_DELETE_CARD}
            aria-label={`${BTN_DELETE_CARD}, ${ofCard}`}
            caseType="noChange"
            endIcon={icon('Trash')}
            style={filledWith(error)}
            onPress={press(remove)}
          />
        )}
      </View>
    </PaySummary>
  );
}

interface PlanBlockProps {
  plan: PaidPlan;
  /**
   * Taken from `planActions` itself, so a renamed or removed action shows up here as a type error.
   */
  actions: ReturnType<typeof planActions>;
}

function PlanBlock({ plan, actions }: PlanBlockProps) {
  const name = TitleCase(formatPlanName(plan.nombrePlan));
  // Contract and family number together, as in "200300 - 1". The same text appears on screen and
  // in the name of the menu, so both point to the same contract.
  const contract = `${plan.numContrato} - ${plan.numFamilia}`;
  // A required plan is marked as such and its menu lacks the entry that ends the debit. That place
  // in `options` then holds `false`, so the menu has to skip such entries. The last payments and
  // the instalments are offered for each plan.
  return (
    <View style={styles.plan}>
      <Text>
        {GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_2}
        {plan.isRequired && <Text bold> (Requerido)</Text>}
      </Text>
      <Divider />
      <View style={styles.contract}>
        <Fact boldLabel label={name} value={`Contrato: ${contract}`} style={styles.name} />
        <PaymentKebabMenu
          name={`${name}, contrato ${contract}`}
          options={[
            !plan.isRequired && {
              text: 'Eliminar pago automatico',
              onPress: () => actions.endDebit(plan),
            },
            { text: 'Tus últimos pagos', onPress: () => actions.showPayments(plan) },
            { text: 'Ver cuotas', onPress: () => actions.changeInstalments(plan) },
          ]}
        />
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the name the width that the menu leaves over, so a long plan name wraps instead
 * of pushing the menu off the row.
 */
const styles = StyleSheet.create({
  buttons: { gap: 12, marginTop: 8 },
  plan: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: roles.panel },
  contract: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
