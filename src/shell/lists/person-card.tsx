import { GetKinship, nameOfBeneficiary } from '@/core/beneficiaries';
import { GlobalData } from '@/core/global-data';
import type { ContractBeneficiary } from '@/session/records';
import { CardUser, type CardUserProps } from './card-user';

interface PersonCardProps extends CardUserProps {
  /** One of the contract's people; without a portrait the default one shows. */
  person: ContractBeneficiary & { urlPhoto?: string };
}

export function PersonCard({ person, ...actions }: PersonCardProps) {
  return (
    <CardUser
      photoUser={{ uri: person.urlPhoto ?? GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT }}
      NameUser={nameOfBeneficiary(person)}
      typoDocument={person.tipoidentificacionbeneficiario}
      numDocument={person.numidentificacionbeneficiario}
      typeBeneficiario={GetKinship(person.parentesco)}
      {...actions}
    />
  );
}
