/**
 * The servers know their services by these texts, so every character counts, the slashes at both
 * ends too: a path stands right behind its base. The public pages' requests use the same paths on
 * the bases that only the remote lists bring.
 */
export const servicePaths = {
  // On `PREPRODUCCION_URL_LIFERAY`.
  URL_VALIDATE_ACCESS: 'data-portal-rest/dynamic-list/validate-access',
  URL_PARAMETROS_INIT: 'dynamicddl-rest/getDdl/listName/Parametros_initAPP',
  URL_PRIVATE_TOKEN: 'token-manager-rest/ticketcas/token',
  URL_PRIVATE_DELETE_TOKEN: 'token-manager-rest/ticketcas/delete-token',
  URL_SERVICE_LIFERAY_SECURITY_IS_VALID_PERSON: 'data-portal-rest/security/is-valid-person',
  URL_REGISTER_SECURE_DEVICE: 'data-portal-rest/security/update-secure-device',
  URL_GET_SECURE_DEVICES: 'data-portal-rest/security/get-secure-device',
  URL_DELETE_SECURE_DEVICE: 'data-portal-rest/security/delete-secure-device',
  URL_DELETE_USER: 'data-portal-rest/security/delete-user',
  URL_LISTA_MOTIVOS: 'dynamicddl-rest/getDdl/listName/ListaMotivosEliminacionCuentaAPP',
  URL_SERVICE_LIFERAY_DYNAMIC_LIST_PRODUCTS:
    'data-portal-rest/dynamic-list/get-list-type-request/product/',
  URL_SERVICE_LIFERAY_HISTORICAL_PAYMENTS: 'transaction-rest/transaction/historical-payment-fees',
  URL_SERVICE_LIFERAY_EQUIVALENT_DOCUMENT: 'transaction-rest/transaction/get-equivalent-document?',
  URL_DOCUMENTO_EQUIVALENTE_PAGOS:
    'transaction-rest/transaction/get-transaction-support?numTransaction=',
  ESTADO_TRANSACCION_ID: 'transaction-rest/transaction/state?idtransaccion=',
  CONCEPTO_RECAUDO_PORTAL: 'transaction-rest/transaction/raised-concept',
  URL_SERVICE_CERTIFICADO_SEGURO: 'document-rest/document/get-certificate-travel',
  URL_GUARDAR_CERTIFICADOS_SEGURO: 'document-rest/document/save-certificate-attempts',
  URL_CREAR_PDF_CAMBIAR_AUTORIZACION: 'novelty-rest/novelty/app-generate-pdf-renew-novelty',
  URL_SERVICE_COBERTURA_PDF: 'dynamicddl-rest/getDdl/listName/ContratosValeDiferencial/',
  URL_SERVICE_REASON_CHANGE_PROVIDER:
    'dynamicddl-rest/getDdl/listName/conectorULVEXMotivosCambioPrestador',
  URL_LISTA_SERVICIOS_NO_AUTORIZADOS:
    'dynamicddl-rest/getDdl/listName/listaServiciosAutorizaciones',
  URL_LISTA_CIUDADES_AUTORIZACIONES: 'dynamicddl-rest/getDdl/listName/DepartamentosDANE',
  URL_CONSULTA_CIUDADES_CAMBIAR_AUTORIZACION:
    'dynamicddl-rest/getDdl/listName/SucursalesReembolsos',
  URL_HOMOLOGAR_TIPO_DOCUMENTO_CAMBIAR_AUTORIZACION:
    'dynamicddl-rest/getDdl/listName/TiposDocumentoConector',
  URL_LIST_CONTRACT_RESTRICTIVOS: 'dynamicddl-rest/getDdl/listName/ListContractRestrictivos',
  URL_LIST_PERIODICITY_PAYCONTRACT: 'dynamicddl-rest/getDdl/listName/PeriodicityPayContracts',
  GET_RESULTADO_LABORATORIO_BASE64: 'document-rest/document/get-laboratory-result-pdf/orden/',
  URL_SERVICE_LIFERAY_UPDATE_TERMS: 'data-portal-rest/security/agreed-terms-of-use',
  RUTA_CONTACT_VERIFICATION_CODE: 'data-portal-rest/security/contact-verification-code',

  // On `PREPRODUCCION_URL_LIFERAY_PUT`.
  URL_SERVICE_LIFERAY_DYNAMIC_LIST: 'dynamic-list/get-dynamic-data-list',
  URL_SERVICE_LISTADEPARTAMENTOS: 'dynamic-list/get-dynamic-data-list?name=DepartamentosDANE',
  URL_SERVICE_LIFERAY_UPDATE_PASSWORD: 'security/update-password',
  RUTA_GET_VERIFICATION_CODE: 'security/get-verification-code',
  RUTA_VALIDATE_AUTHENTICATION: 'security/validate-authentication',

  // On `PREPRODUCCION_URL_BRIMORA`.
  URL_SERVICE_PERSONAS: 'afiliados/v1.0.0/personas/',
  URL_SERVICE_CONSULTAR_NOVEDADES: 'afiliados/eps/v1.0.0/novedadesdatosbasicos/',
  URL_SERVICE_CONSULTAR_AUTORIZACIONES: 'afiliados/v1.0.0/autorizaciones/',
  URL_SERVICE_RADICAR_AUTORIZACIONES: 'afiliado/smautoriza/v1.0.0/radicacion',
  URL_SERVICE_CONSULTAR_CAMBIO_AUTORIZACIONES:
    'insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/consultAuthorization',
  URL_AMPLIAR_VIGENCIA_CAMBIAR_AUTORIZACION:
    'insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/renewAuthorization',
  URL_BASE_SERVICE_DIRECTORIO: 'prestadores/dm/v1.0.0/',
  URL_BASE_VERFICACION_SOLICITUDES: 'afiliado/mp/v1.0.0/solicitudes/numerosolicitud/',
  URL_SERVICE_HISTORICO_VALES: 'valeshistorico/v1.0.0/consultaHistPorCtoFecha/',
  URL_SERVICE_DISPONIBLE_VALES: 'valeshistorico/v1.0.0/consultaDispPorCto/',
  URL_SERVICE_GET_DATA_VALES_CORTESIA:
    'afiliado/mp/v1.0.0/parametricas/nombre/PARAM_CAJAS_CORTESIA',
  INFODATAVALES: 'pines/valesconsumidos/V1.0.0/infoValesConsumidos',
  CONCEPTO_CONSULTA: 'recaudo/v1.0.0/consulta/concepto',
  CONSULTA_VALOR_ANTICIPO: 'recaudo/v1.0.0/consulta/anticipo',
  CONSULTA_VALOR_A_LIQUIDAR: 'recaudo/v1.0.0/anticipo/liquida',
  CONCEPTO_PREVENTA: 'financialResourceManagement/payment/presaleConcept/V1.0.0/concepto/preventa',
  RESPUESTA_TRANSACIONES_PENDIENTES: 'afiliado/mp/v1.0.0/transacciones/',
  CONSULTA_DOC_EQUIVALENTE: 'afiliado/v1.0.0/documentosequivalentes/',
  URL_ABONO_SOLICITUD: 'pagossolicitud/v1.0.0/pagosSolicitudDetallado/numSolicitud/',
  URL_SERVICE_PAGO_AUTOMATICO: 'DomiciliacionPagoRS/V1.0.0/domiciliacion/',
  URL_SERVICE_IMAGEN_CARNE_DIGITAL: 'portalservicedxp/v1.0.0/license-rest/license/app-report',
  URL_NOTIFICACION_ELECTRONICA_SINGLESENT: 'communication/notifications/email/V1.0.0/singleSent',
  GET_RESULTADOS_MEDICOS: 'resultadoslaboratorio/v1.0.0/resultadoslaboratorio',
  URL_BASE_SERVICE_TRANSVERSALES: 'transversales/v1.0.0/',

  // After `URL_BASE_SERVICE_TRANSVERSALES`.
  URL_SERVICE_NOTIFICACION_ELECTRONICA: 'notificacionelectronica',

  // After `URL_BASE_SERVICE_DIRECTORIO`.
  URL_SERVICE_DIRECTORIO_CIUDADES: 'consultarCiudades/',
  URL_SERVICE_DIRECTORIO_SERVICIOS: 'consultarServicios/',
  URL_SERVICE_DIRECTORIO_ESPECIALIDADES: 'consultarEspecialidades/',
  URL_SERVICE_DIRECTORIO_MEDICO: 'consultarDirectorioMedico/',
  URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO: 'consultarDirectorioMedicoPersonalizado/',
  URL_SERVICE_CALIFICAR_PRESTADOR: 'calificarPrestador',
  URL_SERVICE_AGREGAR_PRESTOADOR_FAVORITO: 'actualizarMedicoFavorito',
  URL_SERVICE_NOTIFICAR_INCONSISTENCIA: 'notificarInconsistencia',

  // On `PRODUCCION_URL_BRIMORA`, which has no slash at its end.
  ACTUALIZAR_DATOS_CORRESPONDENCIA: '/ulvex/api/afiliado/mp/v1.0/titular/datoscontacto',
  URL_SERVICE_CONTRACT_PARTY:
    '/ulvex/api/assurance/affiliations/affiliationsAndNewsManagements/contract/v1.0.0/getContractParty',
  URL_HISTORICO_USUARIO:
    '/ulvex/api/afiliados/eps/v1.0.0/novedadesdatosbasicos/codtiponovedad/5/codestadonovedad/null/compania/null/regional/null/perscodigo/{codigoUser}/fechainicio/null/fechafin/null',

  // On `PREPRODUCCION_URL_CONECTOR_ULVEX`.
  URL_TIPO_PERSONA_HOMOLOGAR_TIPO_DOCUMENTO:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/TipoPersona/1',
  URL_TIPO_DOCUMENTO_BENEFICIARIO_HOMOLOGAR_TIPO_DOCUMENTO:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/TiposDocumento/',
  URL_NIVEL_ESCALAMIENTO_HOMOLOGAR_TIPO_DOCUMENTO:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/NivelEscalamiento/4',
  URL_COMPANIA_HOMOLOGAR_TIPO_DOCUMENTO: 'mesaAyudaPrestadoresV2-webapp/restful/objects/Compania/',
  URL_SUCURSAL_HOMOLOGAR_TIPO_DOCUMENTO: 'mesaAyudaPrestadoresV2-webapp/restful/objects/Sucursal/',
  URL_CANAL_HOMOLOGAR_TIPO_DOCUMENTO: 'mesaAyudaPrestadoresV2-webapp/restful/objects/Canal/30154',
  URL_MOTIVO_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/MotivoTramite/',
  URL_RAZON_PRIORIDAD_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/RazonPrioridad/106',
  URL_CANAL_AFECTACION: 'mesaAyudaPrestadoresV2-webapp/restful/objects/Canal/2',
  URL_TIPO_SOLICITUD: 'mesaAyudaPrestadoresV2-webapp/restful/objects/TipoSolicitud/4',
  URL_SUB_MOTIVO: 'mesaAyudaPrestadoresV2-webapp/restful/objects/SubMotivo/29',
  URL_OBTENER_ANS_CAMBIAR_AUTORIZACION:
    'mesaAyudaPrestadoresV2-webapp/restful/objects/MotivoTramite/',

  // On `URL_MFT_API`, which has no slash at its end.
  SUB_URL_FILESERVER_PAYLOAD_ID: '/rest/forms/v1/file_connect/payload',
  SUB_URL_FILESERVER_PAYLOAD_ID_CONSULTAR_FACTURA: '/rest/forms/v1/ConsultarFactura/payload',
  SUB_URL_FILESERVER_PAYLOAD_ID_CONSULTAR_DOCUMENTO: '/rest/forms/v1/ConsultarDocumento/payload',
  URL_CONECTOR_ULVEX_MFT: '/rest/forms/v1/conector_ulvex_TRAMITE_EN_LINEA_MP/payload',

  // On `PREPRODUCCION_URL_BUKEALA`.
  URL_SERVICE_BUKEALA_CUSTOMER_HASH: 'findCustomer/external/getCustomerCode/',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  CONCEPTO_RECAUDO_ANTICIPO: 'recaudo/v1.0.0/concepto/recaudo',
};
