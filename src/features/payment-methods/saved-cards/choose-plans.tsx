/*
 * Lets the member tick plans for a card and set the instalments of each ticked one. A single list
 * of plans with their numbers feeds the checkboxes, decides whether saving is allowed and is what
 * `onConfirm` receives. A plan that is already debited is marked with the brand of its card but
 * can be ticked like the others, so asking before it moves is up to the caller.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { PayCardsImages } from '@/core/pictures';
import { Card, CardContent } from '@/kit/card/card';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Image } from '@/kit/image/image';
import { TitleCase } from '@/kit/text/case-types';
import { Text } from '@/kit/text/text';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { Instalments } from '@/shell/payments/instalments';
import type { ContratoCuotas } from './card-changes';
import { formatPlanName } from './debit-notices';
import { DebitSheet } from './debit-sheet';
import { type CaratulaContrato, keyOf } from './plans';

interface ChoosePlansProps {
  title: string;
  plans: readonly CaratulaContrato[];
  /** The saved cards, among them the one that pays a plan so far. */
  cards: readonly MetodoPagoRecord[];
  /**
   * Gets at least one entry, since saving is disabled without a tick. The entries come in the
   * order of ticking, not in that of `plans`.
   */
  onConfirm: (chosen: ContratoCuotas[]) => Promise<void>;
}

/** Which plans a card shall pay, and each in how many instalments. */
export function ChoosePlans({ title, plans, cards, onConfirm }: ChoosePlansProps) {
  const { height } = useWindowDimensions();
  const [chosen, setChosen] = useState<ContratoCuotas[]>([]);
  const texts = GlobalData.StringConstants;

  // Compares the objects themselves, not their keys, so the caller must keep the same plan objects
  // while the sheet is open. A copy of a ticked plan would count as not chosen.
  const isChosen = (plan: CaratulaContrato) => chosen.some((one) => one.plan === plan);
  // Unticking drops the number as well: a plan set to 3, then unticked and ticked again, is back
  // at 1. `Instalments` is mounted only while its plan is ticked, so it starts afresh too.
  const toggle = (plan: CaratulaContrato) =>
    setChosen(
      isChosen(plan) ? chosen.filter((one) => one.plan !== plan) : [...chosen, { plan, cuotas: 1 }],
    );
  // Replaces one entry and leaves the others and their order alone. For a plan that isn't ticked
  // it has no effect.
  const count = (plan: CaratulaContrato, cuotas: number) =>
    setChosen(chosen.map((one) => (one.plan === plan ? { plan, cuotas } : one)));

  return (
    <DebitSheet
      title={title}
      description={texts.MSG_DESCRIPTIONS_MODAL_AUTO_PAY}
      canSave={chosen.length > 0}
      onSave={() => onConfirm(chosen)}
    >
      {plans.length === 0 ? (
        <Text align="center">No hay planes disponibles para domiciliar con esta tarjeta.</Text>
      ) : (
        <ScrollView nestedScrollEnabled style={{ maxHeight: height / 2 }}>
          <CheckboxGroup value={chosen.map(({ plan }) => keyOf(plan))} style={styles.plans}>
            {plans.map((plan) => {
              // Names may be alike, so the label for screen readers adds the key, such as
              // "200100-1".
              const name = TitleCase(formatPlanName(plan.nombrePlan));
              return (
                <Card key={keyOf(plan)} style={styles.card}>
                  <CardContent style={styles.plan}>
                    <Checkbox
                      bold
                      label={name}
                      aria-label={`${name}, contrato ${keyOf(plan)}`}
                      value={keyOf(plan)}
                      onPress={() => toggle(plan)}
                    />
                    <Text>{`Contrato ${keyOf(plan)}`}</Text>
                    {plan.domiciliacion && <PaidAlready plan={plan} cards={cards} />}
                    {isChosen(plan) && (
                      <Instalments
                        label={texts.MSG_TITLE_MODAL_NUMBER_FEES}
                        onChange={(cuotas) => count(plan, cuotas)}
                      />
                    )}
                  </CardContent>
                </Card>
              );
            })}
          </CheckboxGroup>
        </ScrollView>
      )}
    </DebitSheet>
  );
}

/**
 * Tells that a plan has a debit, with the brand of the paying card if that card is among `cards`.
 * Otherwise the heading stands alone.
 */
function PaidAlready({
  plan,
  cards,
}: {
  plan: CaratulaContrato;
  cards: readonly MetodoPagoRecord[];
}) {
  const card = cards.find(({ idMetodoPago }) => idMetodoPago === plan.domiciliacion?.idMetodoPago);
  // Undefined when no card was found. The check on `brand` below thus also covers the use of
  // `card` in the picture's alternative text.
  const brand = card && PayCardsImages(card.nombreFranquicia);
  return (
    <View style={styles.paid}>
      <Text bold>{GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_2}</Text>
      {brand && <Image src={brand} alt={card.nombreFranquicia} style={styles.brand} />}
    </View>
  );
}

const styles = StyleSheet.create({
  plans: { gap: 8 },
  // The list would cut off its cards' shadows.
  card: { elevation: 0, shadowOpacity: 0 },
  plan: { gap: 8, padding: 16 },
  paid: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  brand: { width: 40, height: 26, resizeMode: 'contain' },
});
