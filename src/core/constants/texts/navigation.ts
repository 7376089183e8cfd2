export const navigationTexts = {
  NAVEGATION_GUIDE_MENU_TITULO: 'Menú:',
  NAVEGATION_GUIDE_MENU_DESCRIPCION:
    'Menú desplegable al cual puedes acceder desde cualquier parte de la App, donde <b>podrás encontrar las opciones para navegar entre las diferentes secciones</b> de la aplicación.',
  NAVEGATION_GUIDE_MENU_CONTRACT_TITULO: 'Verifica y cambia de plan:',
  NAVEGATION_GUIDE_MENU_CONTRACT_DESCRIPCION:
    'Aquí puedes encontrar el contrato sobre el cual estas navegando, en caso de tener más de un plan o contrato, puedes cambiarlo. Ten en cuenta que <b>el acceso a las funcionalidades dependen del tipo de plan que seleccionaste.</b>',
  NAVEGATION_GUIDE_MENU_PERFIL_TITULO: 'Menú de perfil:',
  NAVEGATION_GUIDE_MENU_PERFIL_DESCRIPCION:
    'Menú desplegable al cual puedes acceder desde cualquier parte de la App, donde podrás ver la información de perfil del afiliado, cambiar contraseña, información del último ingreso, opción para cerrar sesión y muchas más.',
  NAVEGATION_GUIDE_TAB_BAR_TITULO: 'Accesos rápidos:',
  NAVEGATION_GUIDE_TAB_BAR_DESCRIPCION:
    'Tab bar o barra fija de navegación que te permite interactuar entre accesos rápidos y retornar al home de manera sencilla.',
  LABEL_BOTTOM_NAVITIGATION: 'Inicio',
  LABEL_BOTTOM_NAVITIGATION_VALES: 'Vales',
  LABEL_BOTTOM_NAVITIGATION_DIRMEDICO: 'Directorio médico',
  LABEL_BOTTOM_NAVITIGATION_HISMEDICO: 'Historial médico',
};
